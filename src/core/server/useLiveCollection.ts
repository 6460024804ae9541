import { useSyncExternalStore } from 'react'
import type { LiveDocument } from './ddp/LiveDocuments'
import { meteorCore } from './meteorCore'

const { client } = meteorCore

/** The records of a live collection; the same list until one of them changes. */
export function useLiveCollection<Document extends LiveDocument>(name: string) {
  return useSyncExternalStore(client.listen, () => client.list(name)) as readonly Document[]
}

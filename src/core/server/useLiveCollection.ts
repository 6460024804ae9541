import { useSyncExternalStore } from 'react'
import type { LiveDocument } from './ddp/LiveDocuments'
import { meteorCore } from './meteorCore'

const { client } = meteorCore

/** Returns the records of a live collection. The list stays the same object until one of them changes. */
export function useLiveCollection<Document extends LiveDocument>(name: string) {
  return useSyncExternalStore(client.listen, () => client.list(name)) as readonly Document[]
}

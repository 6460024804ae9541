import { useSyncExternalStore } from 'react'
import type { LiveDocument } from './ddp/LiveDocuments'
import { meteorCore } from './meteorCore'

const { client } = meteorCore

/** Returns the records of a live collection, and re-renders the component when they change. */
export function useLiveCollection<Document extends LiveDocument>(name: string) {
  return useSyncExternalStore(client.listen, () => client.list(name)) as readonly Document[]
}

import { useEffect, useSyncExternalStore } from 'react'
import { createSubscriptionKey } from './ddp/DdpClient'
import { meteorCore } from './meteorCore'

const { client } = meteorCore

/**
 * Subscribes to records on the server while the component is mounted, unless `params` is null. Returns
 * whether all records have arrived. Until then, `useLiveCollection` may return an incomplete list.
 */
export function useSubscription(name: string, params: readonly unknown[] | null): boolean {
  const key = params && createSubscriptionKey(name, params)

  useEffect(() => (key === null ? undefined : client.subscribe(key)), [key])

  return useSyncExternalStore(client.listen, () => key !== null && client.isReady(key))
}

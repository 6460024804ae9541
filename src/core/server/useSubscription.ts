import { useEffect, useSyncExternalStore } from 'react'
import { subscriptionKey } from './ddp/DdpClient'
import { meteorCore } from './meteorCore'

const { client } = meteorCore

/**
 * Subscribes for as long as the component is mounted; without params it doesn't. Tells whether all
 * records are there: until then `useLiveCollection` gives only some of them.
 */
export function useSubscription(name: string, params: readonly unknown[] | null): boolean {
  const key = params && subscriptionKey(name, params)

  useEffect(() => (key === null ? undefined : client.subscribe(key)), [key])

  return useSyncExternalStore(client.listen, () => key !== null && client.isReady(key))
}

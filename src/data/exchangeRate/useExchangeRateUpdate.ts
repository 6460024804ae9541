import { useEffect } from 'react'
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { navigationRef } from '@/core/navigation/navigationRef'
import { useGetExchangeRateListAPI } from './useGetExchangeRateListAPI'

/**
 * Keeps the device's exchange rates up to date while somebody works in the app, in one place for all
 * screens. As long as there are none, every screen that comes to the front asks for them.
 */
export function useExchangeRateUpdate() {
  const realm = useRealm()
  const { refetch } = useGetExchangeRateListAPI()

  useEffect(() => {
    const fillTable = () => {
      if (realm.all(ExchangeRateCollection).length === 0) refetch({ cancelRefetch: false })
    }
    fillTable()
    return navigationRef.addListener('state', fillTable)
  }, [realm, refetch])
}

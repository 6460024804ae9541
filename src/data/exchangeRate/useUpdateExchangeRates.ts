import { useEffect } from 'react'
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { navigationRef } from '@/core/navigation/navigationRef'
import { useGetExchangeRateListAPI } from './useGetExchangeRateListAPI'

/**
 * Keeps the exchange rates on the device up to date. If the device has none, requests them each time the user opens a
 * screen.
 */
export function useUpdateExchangeRates() {
  const realm = useRealm()
  const { refetch } = useGetExchangeRateListAPI()

  useEffect(() => {
    const requestMissingRates = () => {
      if (realm.all(ExchangeRateCollection).length === 0) refetch({ cancelRefetch: false })
    }
    requestMissingRates()
    return navigationRef.addListener('state', requestMissingRates)
  }, [realm, refetch])
}

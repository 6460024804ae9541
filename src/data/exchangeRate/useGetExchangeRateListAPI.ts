/*
 * Fetches the exchange rates with React Query and writes them to the device's database inside the
 * query function, so a refetch, whether timed or requested by a screen, also refreshes what other
 * code reads from there.
 */
import { useQuery } from '@tanstack/react-query'
import { useRealm } from '@/core/database/RealmProvider'
import { client } from '@/core/server/client'
import { LoggerService } from '@/core/utils/logger'
import { CurrencyQueryKeys } from './CurrencyQueryKeys'
import { GET_EXCHANGE_RATE_LIST } from './documents'
import { storeExchangeRates } from './exchangeRates'

/**
 * In milliseconds: 12 hours × 3,600,000.
 */
const HALF_A_DAY = 43_200_000

/**
 * Loads the exchange rates from the server, and stores them in the device's database. Other code reads them from there.
 */
export function useGetExchangeRateListAPI() {
  const realm = useRealm()
  return useQuery({
    queryKey: CurrencyQueryKeys.exchangeRateList,
    queryFn: async () => {
      const { getCurrencies } = await client.request(GET_EXCHANGE_RATE_LIST)
      // Leaves out entries without a code or with a missing or zero value. A null list becomes an
      // empty one.
      const rates = (getCurrencies ?? []).flatMap((rate) =>
        rate?.code && rate.value ? [{ code: rate.code, value: rate.value }] : [],
      )
      // Awaited so that a failed write also fails the query, and is retried once like a failed
      // request.
      await storeExchangeRates(realm, new Map(rates.map(({ code, value }) => [code, value])))
      return rates
    },
    staleTime: HALF_A_DAY,
    gcTime: HALF_A_DAY,
    refetchInterval: HALF_A_DAY,
    retry: 1,
    meta: {
      onError: (error) => LoggerService({ funcName: 'useGetExchangeRateListAPI', text: error }),
    },
  })
}

import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import type { Database } from '@/core/database/Database'
import type { RecordOf } from '@/core/database/schema'
import type { ExchangeRates } from '@/core/money/convertCurrency'
import { deepEqual } from '@/core/utils/deepEqual'

export type StoredRates = readonly RecordOf<typeof ExchangeRateCollection>[]

const cachedRates = new WeakMap<StoredRates, ExchangeRates>()

/** Converts stored exchange rates to a map by currency code. Returns the same map for the same records. */
export function toExchangeRates(storedRates: StoredRates): ExchangeRates {
  const rates =
    cachedRates.get(storedRates) ?? new Map(storedRates.map(({ code, value }) => [code, value]))
  cachedRates.set(storedRates, rates)
  return rates
}

const readRates = (realm: Database) => toExchangeRates(realm.all(ExchangeRateCollection))

/** Replaces the exchange rates on the device, unless they are the same as before. */
export async function storeExchangeRates(realm: Database, rates: ExchangeRates) {
  if (deepEqual([...rates], [...readRates(realm)])) return
  await realm.write(() => {
    for (const { _id } of realm.all(ExchangeRateCollection)) {
      realm.delete(ExchangeRateCollection, _id)
    }
    for (const [code, value] of rates) {
      realm.create(ExchangeRateCollection, ExchangeRateCollection.generate({ code, value }))
    }
  })
}

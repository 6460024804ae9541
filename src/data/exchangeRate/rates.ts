import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import type { Database } from '@/core/database/Database'
import type { RecordOf } from '@/core/database/schema'
import type { Rates } from '@/core/money/exchange'
import { deepEqual } from '@/core/utils/deepEqual'

export type StoredRates = readonly RecordOf<typeof ExchangeRateCollection>[]

const tables = new WeakMap<StoredRates, Rates>()

/** The device's rates by their code; made once for all who ask until the records change. */
export function toRates(stored: StoredRates): Rates {
  const rates = tables.get(stored) ?? new Map(stored.map(({ code, value }) => [code, value]))
  tables.set(stored, rates)
  return rates
}

const readRates = (realm: Database) => toRates(realm.all(ExchangeRateCollection))

/** Puts the server's rates in place of the device's. The same ones again change nothing. */
export async function storeRates(realm: Database, rates: Rates) {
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

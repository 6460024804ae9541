import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'

/** Somebody's transaction in a profile of the device, for tests that only care whose it is. */
export const noodleSoup = (userId: string, accountProfileId: string) =>
  TransactionsCollection.generate({
    userId,
    accountProfileId,
    amount: 45_000,
    currency: 'VND',
    description: 'Phở',
    date: new Date(0),
    category: 'necessities',
    tags: [],
    type: 'EXPENSE',
  })

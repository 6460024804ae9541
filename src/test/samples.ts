import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import type { TransactionInput } from '@/data/transaction/serverTransaction'
import type { NewTransaction } from '@/data/transaction/transactionsOnDevice'

// Sample records. Tests only pass the fields that matter to them, so a new field is added in one place.

/** Returns a family profile without members. */
export const createSampleProfile = (
  _id: string,
  changes: Partial<AccountProfile> = {},
): AccountProfile => ({
  _id,
  name: _id,
  profileType: 'FAMILY',
  members: [],
  currencies: [{ code: 'VND', type: 'DEFAULT' }],
  ...changes,
})

const NOODLE_SOUP = {
  type: 'EXPENSE',
  category: 'necessities',
  amount: 45_000,
  currency: 'VND',
  description: 'Phở',
} as const

/** Returns a transaction as screens receive it, from the device or the server. */
export const createSampleTransaction = (
  _id: string,
  changes: Partial<Transaction> = {},
): Transaction => ({ ...NOODLE_SOUP, _id, date: 0, tags: [], accountProfileId: 'home', ...changes })

/** Returns the data for recording a transaction on the device. */
export const createSampleTransactionData = (
  changes: Partial<NewTransaction> = {},
): NewTransaction => ({
  ...NOODLE_SOUP,
  date: 0,
  tags: [],
  userId: 'an',
  accountProfileId: 'home',
  ...changes,
})

/** Returns a transaction as the local database stores it. */
export const createSampleLocalTransaction = (
  userId: string,
  accountProfileId: string,
  changes: Partial<Parameters<typeof TransactionsCollection.generate>[0]> = {},
) =>
  TransactionsCollection.generate({
    ...NOODLE_SOUP,
    date: new Date(0),
    tags: [],
    userId,
    accountProfileId,
    ...changes,
  })

/** Returns the input for recording a transaction on the server. */
export const createSampleTransactionInput = (
  accountProfileId: string,
  changes: Partial<TransactionInput> = {},
): TransactionInput => ({ ...NOODLE_SOUP, date: Date.now(), accountProfileId, ...changes })

/** Returns a plain chat message. Add a type and a payload to turn it into a card. */
export const createSampleMessage = (_id: string): ChatMessage => ({
  _id,
  text: _id,
  createdAt: 0,
  user: { _id: 1, name: 'An', avatar: '' },
})

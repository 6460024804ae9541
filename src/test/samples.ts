import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import type { TransactionInput } from '@/data/transaction/serverTransaction'
import type { NewTransaction } from '@/data/transaction/transactionsOnDevice'

// Records for tests, which name only what they are about: a new field is added here once.

/** A family's profile, of which nobody is a member yet. */
export const sampleProfile = (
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

/** As screens read it, from the device or from the server. */
export const sampleTransaction = (
  _id: string,
  changes: Partial<Transaction> = {},
): Transaction => ({ ...NOODLE_SOUP, _id, date: 0, tags: [], accountProfileId: 'home', ...changes })

/** As it is handed over to be recorded on the device. */
export const newTransaction = (changes: Partial<NewTransaction> = {}): NewTransaction => ({
  ...NOODLE_SOUP,
  date: 0,
  tags: [],
  userId: 'an',
  accountProfileId: 'home',
  ...changes,
})

/** As the device's database keeps it. */
export const localTransaction = (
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

/** As the server is asked to record it. */
export const transactionInput = (
  accountProfileId: string,
  changes: Partial<TransactionInput> = {},
): TransactionInput => ({ ...NOODLE_SOUP, date: Date.now(), accountProfileId, ...changes })

/** Without a card; a test lays the type and the payload of one over it. */
export const sampleMessage = (_id: string): ChatMessage => ({
  _id,
  text: _id,
  createdAt: 0,
  user: { _id: 1, name: 'An', avatar: '' },
})

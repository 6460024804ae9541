/*
 * Checks the English sentence about who created, edited or deleted a transaction, with "an" as the
 * signed-in user in each row. The rows cover both sources of the name: the sender for ordinary
 * messages and the last edit for lists.
 */
import TranslateService from '@/core/translation/TranslateService'
import { getMessageTypeTransaction } from './getMessageTypeTransaction'

/**
 * Equal sender and receiver ids are what mark a message as the user's own, so "you" is expected
 * although a name is given.
 */
const ownSender = { senderId: 'an', receiverId: 'an', senderProfileName: 'An' }
const otherSender = { senderId: 'binh', receiverId: 'an', senderProfileName: 'Bình' }
/**
 * The name is "Chi" even when the id is "an", which proves that the id decides between "you" and
 * the name.
 */
const createEdit = (type: string, userId: string) => ({ type, userId, userProfileName: 'Chi' })

// The type "category" has no text of its own and falls back to "Edited by". The last row has a
// sender but no message type, and so expects an empty text.
test.each([
  [{ messageType: 'ADD_TRANSACTION', senderInfo: ownSender }, 'Created by you'],
  [{ messageType: 'EDIT_TRANSACTION_TAGS', senderInfo: otherSender }, 'Edited by Bình'],
  [{ messageType: 'REMOVE_TRANSACTION', senderInfo: otherSender }, 'Deleted by Bình'],
  [{ messageType: 'LIST_EXPENSE', transactionEdit: createEdit('new', 'an') }, 'Created by you'],
  [
    { messageType: 'LIST_EXPENSE', transactionEdit: createEdit('category', 'chi') },
    'Edited by Chi',
  ],
  [
    { messageType: 'LIST_TRANSACTION', transactionEdit: createEdit('REMOVE_TRANSACTION', 'an') },
    'Deleted by you',
  ],
  [{ senderInfo: ownSender }, ''],
] as const)('describes %j as "%s"', (change, expected) => {
  TranslateService.apply('en')
  const t = TranslateService.getTranslation().t
  expect(getMessageTypeTransaction({ ...change, userId: 'an' }, t)).toBe(expected)
})

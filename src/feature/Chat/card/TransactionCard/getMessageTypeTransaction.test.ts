import TranslateService from '@/core/translation/TranslateService'
import { getMessageTypeTransaction } from './getMessageTypeTransaction'

const own = { senderId: 'an', receiverId: 'an', senderProfileName: 'An' }
const other = { senderId: 'binh', receiverId: 'an', senderProfileName: 'Bình' }
const edit = (type: string, userId: string) => ({ type, userId, userProfileName: 'Chi' })

test.each([
  [{ messageType: 'ADD_TRANSACTION', senderInfo: own }, 'Created by you'],
  [{ messageType: 'EDIT_TRANSACTION_TAGS', senderInfo: other }, 'Edited by Bình'],
  [{ messageType: 'REMOVE_TRANSACTION', senderInfo: other }, 'Deleted by Bình'],
  [{ messageType: 'LIST_EXPENSE', transactionEdit: edit('new', 'an') }, 'Created by you'],
  [{ messageType: 'LIST_EXPENSE', transactionEdit: edit('category', 'chi') }, 'Edited by Chi'],
  [
    { messageType: 'LIST_TRANSACTION', transactionEdit: edit('REMOVE_TRANSACTION', 'an') },
    'Deleted by you',
  ],
  [{ senderInfo: own }, ''],
] as const)('%j reads "%s"', (change, expected) => {
  TranslateService.apply('en')
  const t = TranslateService.getTranslation().t
  expect(getMessageTypeTransaction({ ...change, userId: 'an' }, t)).toBe(expected)
})

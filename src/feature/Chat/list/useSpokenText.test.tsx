/*
 * Runs the hook that builds the screen reader text for a chat message against a table of replies,
 * and compares the whole string. Each row holds the expected text, the profile type and the
 * message; the test body then sets language, user and profile in the shared store before it
 * renders the hook. The rows cover texts with and without a named sender, several kinds of card,
 * and a payload that is empty, where just the message text remains.
 */
import { renderHook, waitFor } from '@testing-library/react-native'
import { createAdditionReply } from '@/chat/reply/transactionReplies'
import { TUTORIALS } from '@/chat/reply/tutorials'
import { TAVI_RO_BOT } from '@/core/constants/assistant'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { ProfileType } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import { Providers } from '@/test/Providers'
import { createSampleMessage, createSampleProfile, createSampleTransaction } from '@/test/samples'
import { useSpokenText } from './useSpokenText'

/**
 * The signed-in user in every row. Messages from this id are spoken without a name, as in the row
 * about tags, while those from Binh begin with his name.
 */
const an = { _id: 'an', profile: { name: 'An' } }
const binh = { senderId: 'binh', userId: 'an', receiverId: 'an', senderProfileName: 'Binh' }
const soup = createSampleTransaction('soup')
/**
 * Each member's share is 5, half of the bill below. The group row expects "5 ₫" and not "10 ₫", so
 * it tells the user's share from the total.
 */
const members = ['an', 'binh'].map((memberId) => ({
  memberId,
  userProfileName: memberId,
  amount: 5,
}))
const bill = createSampleTransaction('bill', {
  type: 'GROUP_EXPENSE',
  amount: 10,
  splitFor: members,
})

/**
 * Builds one jar per percentage, with the type chosen by position, so at most two percentages have
 * a type. createJars(10, 55) against createJars(20, 55) differs just in "play", and the expected
 * text therefore names Play 20% and leaves out the unchanged 55%.
 */
const createJars = (...percents: number[]) =>
  percents.map((incomeAutoSplitPercent, index) => ({
    _id: String(index),
    type: ['play', 'necessities'][index],
    incomeAutoSplitPercent,
  }))

/**
 * Starts with an empty text, so a row that sets none gets its words from the type and payload
 * alone. The row's own fields are spread last and win over these defaults.
 */
const createReply = (message: object) =>
  ({ ...createSampleMessage('1'), text: '', user: TAVI_RO_BOT, ...message }) as ChatMessage

// The messages are built while the file loads, before the test body runs. The expected strings
// also pin the punctuation: "Hi!" keeps its mark and gets no full stop, whereas "Report" becomes
// "Report." before the next sentence.
test.each<[string, ProfileType, ChatMessage]>([
  [
    'Congratulation! Expense added. Phở, Necessities, 45,000 ₫',
    'FAMILY',
    createAdditionReply(soup, an),
  ],
  [
    'Binh has edited transaction. Phở, Play, 45,000 ₫',
    'FAMILY',
    createReply({
      type: 'EDIT_TRANSACTION',
      payload: {
        messageType: 'EDIT_TRANSACTION',
        newValue: [{ ...soup, category: 'play' }],
        oldValue: [soup],
      },
      senderInfo: binh,
    }),
  ],
  [
    'Perfect! Transaction tag added. Your tags: lunch, Hanoi. Phở, Necessities, 45,000 ₫',
    'FAMILY',
    createReply({
      type: 'EDIT_TRANSACTION',
      senderInfo: { senderId: 'an' },
      payload: {
        chatLabel: 'messagesReply.addedTagsSuccess',
        newValue: [{ ...soup, tags: ['lunch', 'Hanoi'] }],
        oldValue: [{ ...soup, tags: ['lunch', 'Huế'] }],
      },
    }),
  ],
  [
    'Binh changed Income auto split. Play 20%',
    'FAMILY',
    createReply({
      type: 'CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE',
      senderInfo: binh,
      payload: { oldValue: createJars(10, 55), newValue: createJars(20, 55) },
    }),
  ],
  [
    // A member's name is not translated, even if it is the same as a translation key.
    'home changed the profile avatar of Nest',
    'FAMILY',
    createReply({
      type: 'TEXT_MESSAGE',
      senderInfo: { ...binh, senderProfileName: 'home' },
      payload: { messageType: 'EDIT_PROFILE_AVATAR', profileName: 'Nest' },
    }),
  ],
  [
    'Hi! How much did you send? For example: 25000, 20 VND, 1.5 million',
    'FAMILY',
    createReply({
      type: 'TUTORIAL_SEND_MONEY',
      text: 'Hi!',
      payload: TUTORIALS.TUTORIAL_SEND_MONEY,
    }),
  ],
  [
    'Binh has created new transaction. Phở, Paid by binh, 5 ₫',
    'GROUP',
    createReply({
      type: 'ADD_INCOME',
      text: 'messagesReply.hasCreatedTransaction',
      senderInfo: binh,
      payload: { newValue: [{ ...bill, paidBy: members[1] }] },
    }),
  ],
  [
    'Report. Today. Expense 7 ₫. Income 0 ₫',
    'FAMILY',
    createReply({
      type: 'REPORT_TRANSACTIONS',
      payload: {
        period: { key: 'today' },
        transactionReport: {
          transactionReport: { amountsByType: [{ type: 'EXPENSE', totalAmount: 7 }] },
        },
      },
    }),
  ],
  [
    'Transaction History. Today. Total Expense 45,000 ₫. Phở, Necessities, 45,000 ₫',
    'FAMILY',
    createReply({
      type: 'LIST_EXPENSE',
      payload: {
        transactionTitle: 'chat.transactionHistory',
        transactionType: 'EXPENSE',
        period: { key: 'today' },
        transactionGroups: { transactions: [soup], totalExpense: 45_000 },
      },
    }),
  ],
  [
    'A damaged card',
    'FAMILY',
    createReply({ type: 'TUTORIAL_ADD_EXPENSE', text: 'A damaged card', payload: {} }),
  ],
])('"%s"', async (text, profileType, message) => {
  TranslateService.apply('en')
  store.dispatch(updateUserInfo(an))
  // The store outlives a row, so each row sets its own profile type again under the same id.
  store.dispatch(setAccountProfiles([createSampleProfile('home', { profileType })]))
  store.dispatch(setSelectedAccountProfileId('home'))
  const { result } = await renderHook(useSpokenText, { wrapper: Providers })
  // The result stays null until the hook has rendered inside the providers, and calling it earlier
  // would throw.
  await waitFor(() => expect(result.current).not.toBeNull())
  // The hook puts the name of the message's user in front, which is why the rows leave it out.
  expect(result.current(message)).toBe(`Tavi Ro: ${text}`)
})

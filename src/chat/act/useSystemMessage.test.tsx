/*
 * Drives the chat's system replies through the real store and database, with the server client
 * mocked. A test opens a profile with a fixed set of group members, then sends wishes or presses
 * chips and checks the returned cards. The conversation lives in the store between these steps, so
 * the order of calls within a test matters. Server requests are checked through the second
 * argument of the last mocked call.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { GROUP_REPORT_CHAT_TYPE } from '@/core/constants/groupReports'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { client } from '@/core/server/client'
import { getUnsent } from '@/core/store/selectors/outbox'
import {
  setAccountProfiles,
  setGroupMembers,
  setSelectedAccountProfileId,
} from '@/core/store/slices/accountProfile'
import { clearChatBusinessWatchman } from '@/core/store/slices/chat'
import { awaitAnswer } from '@/core/store/slices/outbox'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { MemberState, ProfileType } from '@/core/types/accountProfile'
import type { ReportKind } from '@/core/types/chatPayloads'
import { Providers } from '@/test/Providers'
import { localTransaction, sampleMessage, sampleProfile } from '@/test/samples'
import type { ReplyRequest, ReplyType } from './ChatAnalyzer'
import { getPeriodByMessageType } from './periods'
import { useSystemMessage } from './useSystemMessage'

// Jest hoists these calls above the imports, so the modules loaded above already receive the
// mocks.
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')

const requested = jest.mocked(client.request)

/**
 * The group reports are picked by position, the first and the third, so reordering that constant
 * changes what these tests press.
 */
const [DEBT, , EXPENSE] = GROUP_REPORT_CHAT_TYPE

/**
 * A function, because the state must be read afresh after each step.
 */
const running = () => store.getState().chat.chatBusinessWatchman

/** Two others are in the group unless they have left. */
async function open(profileType: ProfileType, othersState: MemberState = 'Accepted') {
  // The profile must exist and be selected before the hook renders. Of the four members, "dung" is
  // still pending, which lets the tests show that a pending member is not counted.
  store.dispatch(setAccountProfiles([sampleProfile('home', { profileType })]))
  store.dispatch(setSelectedAccountProfileId('home'))
  store.dispatch(
    setGroupMembers([
      { userId: 'binh', state: othersState },
      { userId: 'chi', state: othersState },
      { userId: 'an', state: 'Accepted' },
      { userId: 'dung', state: 'Pending' },
    ]),
  )
  // Both hooks render under the same providers, so a test can write records to the database that
  // the provider supplies.
  const { result } = await renderHook(() => ({ answer: useSystemMessage(), realm: useRealm() }), {
    wrapper: Providers,
  })
  // The result stays null until the providers render their children, so nothing may be read from
  // it before this.
  await waitFor(() => expect(result.current).not.toBeNull())
  const { realm } = result.current
  // Clears what an earlier test may have left, which would otherwise turn up in lists and totals.
  await realm.write(() => realm.deleteAll())

  const answer = (type: ReplyType, request: Partial<ReplyRequest> = {}) => {
    // The turn is built at the time of the call, so it holds the conversation as the previous step
    // left it. Fields of the request override these defaults.
    const turn = { chatHistoryId: 't', messageId: 'm', saidAt: 0, conversation: running() }
    return act(() => result.current.answer({ type, ...turn, ...request }))
  }
  /** Presses a chip of a card. */
  function choose(label: string, reportPeriod?: ReportKind) {
    // The running conversation helps to decide the reply type: "today" leads to LIST_TRANSACTION
    // after a wish to delete, but to REPORT_EXPENSE after an expense report was chosen.
    const [period, type] = getPeriodByMessageType('MISC', label, running())
    return answer(type, { period, reportPeriod })
  }
  return { realm, answer, choose }
}

beforeEach(() => {
  // A reset drops the recorded calls as well as the prepared answers, so lastCall cannot come from
  // another test.
  requested.mockReset()
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  // The store is shared by the tests in this file, so a conversation left open would change the
  // next test's replies.
  store.dispatch(clearChatBusinessWatchman())
})

test('a list asks for its period, shows what there is, and tells what it was asked for', async () => {
  const { answer, choose, realm } = await open('PERSONAL')
  // No server answer is prepared in this test, so the list has to come from this local record.
  const record = { ...localTransaction('an', 'home'), date: new Date() }
  await realm.write(() => realm.create(TransactionsCollection, record))

  expect(await answer('DELETE')).toMatchObject([
    { type: 'LIST_TRANSACTION_SELECT_PERIOD', text: 'chat.periodEdit' },
  ])
  // The wish to delete stays open while the period is being asked for. It is what later gives the
  // list its action and its general title.
  expect(running()).toMatchObject({ name: 'DELETE', threadId: 't' })
  expect(await choose('today')).toMatchObject([
    {
      type: 'LIST_TRANSACTION',
      action: 'DELETE',
      payload: {
        transactionTitle: 'chat.allTransaction',
        transactionGroups: { totalExpense: 45_000, transactions: [{ _id: record._id }] },
      },
    },
  ])
  expect(running()).toBeNull()
})

// The last two columns are the expected text and the name of the conversation afterwards, where
// undefined means that none has begun. In the second row the others have left, and the pending
// member does not make up for them.
test.each<[ProfileType, MemberState, string, string, string | undefined]>([
  ['PERSONAL', 'Accepted', 'MISC', 'messagesReply.sendMoneyWarning', undefined],
  ['GROUP', 'Leaved', 'INVITE_MEMBER', '', undefined],
  ['GROUP', 'Accepted', 'TUTORIAL_SEND_MONEY', '', 'SEND_MONEY'],
])('money is sent in a group with others: %s, %s', async (profile, others, type, text, name) => {
  const { answer } = await open(profile, others)
  expect(await answer('SEND_MONEY')).toMatchObject([{ type, text }])
  expect(running()?.name).toBe(name)
})

test('an amount that is known is not asked for', async () => {
  const transactionParams = { amount: 100, description: '' }
  const group = await open('GROUP')
  expect(await group.answer('SEND_MONEY', { transactionParams })).toMatchObject([
    { type: 'SELECT_RECIPIENT_SEND_MONEY', payload: { transactionParams } },
  ])
  // If there were no conversation or no steps, the result would be undefined and the check would
  // fail.
  expect(running()?.steps?.every(({ passed }) => passed)).toBe(true)
})

test('the amount of money that was sent leads to its recipient, and nowhere else', async () => {
  const { answer } = await open('GROUP')
  const transactionParams = { amount: 100, description: '' }
  // No conversation is running yet, so the amount leads nowhere.
  expect(await answer('INPUT_MONEY', { transactionParams })).toEqual([])
  await answer('SEND_MONEY')
  // The amount is still missing at this point, so a recipient is refused.
  expect(await answer('SELECT_RECIPIENT_SEND_MONEY')).toEqual([])

  const [card] = await answer('INPUT_MONEY', { transactionParams })
  // Three accepted members share 100. Three times 33.33 is 99.99, and the remaining 0.01 goes to
  // the first share, making it 33.34. The user comes first, although the store lists "an" third.
  expect(card).toMatchObject({
    type: 'SELECT_RECIPIENT_SEND_MONEY',
    payload: {
      transactionMembers: [
        { userId: 'an', isYou: true, isSelected: false, amount: '33.34' },
        { userId: 'binh', isSelected: false, amount: '33.33' },
        { userId: 'chi', isSelected: false, amount: '33.33' },
      ],
    },
  })
  expect(await answer('SELECT_RECIPIENT_SEND_MONEY')).toMatchObject([
    { type: 'SEND_MONEY_SUCCESS' },
  ])
  expect(running()).toBeNull()
})

test('a report of the group asks the server for all time or for the period', async () => {
  const { choose } = await open('GROUP')
  requested.mockResolvedValue({ transactionReport: { from: 1, to: 2 } })
  // The debt report skips the question for a period and covers all time, hence the null bounds in
  // the request below.
  expect(await choose('reportType.debt', DEBT)).toMatchObject([
    {
      type: 'REPORT_DEBT',
      payload: {
        reportType: 'reportType.debt',
        transactionReport: {
          transactionReport: { to: 2, timeFilter: { code: 'all-the-time', name: DEBT.label } },
        },
      },
    },
  ])
  expect(requested.mock.lastCall?.[1]).toMatchObject({
    params: { isGroup: true, filter: { from: null, to: null } },
  })

  // The expense report needs a period first. Its card carries the report kind, which the next
  // press has to pass on.
  expect(await choose('reportType.expense', EXPENSE)).toMatchObject([
    { type: 'REPORT_EXPENSE_SELECT_PERIOD', payload: { reportPeriod: EXPENSE } },
  ])
  expect(await choose('today', EXPENSE)).toMatchObject([
    { type: 'REPORT_EXPENSE', payload: { messageType: 'REPORT_EXPENSE' } },
  ])
  // The lower bound of "today" is local midnight in milliseconds, which is what setHours returns.
  expect(requested.mock.lastCall?.[1]).toMatchObject({
    params: { filter: { from: new Date().setHours(0, 0, 0, 0) } },
  })
})

test.each(['LIST', 'REPORT_TRANSACTIONS'] as const)(
  'a choice that the server could not answer can be sent again: %s',
  async (wish) => {
    // Keeps the expected failure out of the test output.
    jest.spyOn(console, 'log').mockReturnValue()
    const { answer, choose } = await open('FAMILY')
    const message = { ...sampleMessage('m'), text: 'this-month' }
    // The message must be waiting in the outbox under the id "m", which the turn also uses, or the
    // failure would have nothing to mark.
    store.dispatch(awaitAnswer({ userId: 'an', message, accountProfileId: 'home', threadId: 't' }))
    requested.mockRejectedValue(new Error('The server gave no answer'))
    await answer(wish)
    // The failure gives no card. The message turns up among the unsent ones instead.
    expect(await choose('this-month')).toEqual([])
    expect(getUnsent(store.getState())).toMatchObject([{ message }])
  },
)

test('the expenses of a group are asked for with everybody who has taken part', async () => {
  const { answer, choose } = await open('GROUP', 'Leaved')
  requested.mockResolvedValue({ chatListTransaction: null })
  await answer('LIST_EXPENSE')
  await choose('all-the-time')
  // Members who have left still count, because they may have paid earlier. The pending "dung" does
  // not.
  const everybody = ['binh', 'chi', 'an']
  expect(requested.mock.lastCall?.[1]).toMatchObject({
    params: {
      type: 'GROUP_EXPENSE',
      paidBy: everybody,
      paidFor: everybody,
      sentTo: [],
      timeFilter: { code: 'all-the-time', from: null, to: null },
      chatHistoryId: 't',
    },
  })
})

/*
 * Follows the conversations in which the assistant asks for a period, an amount or a recipient
 * before it answers. Each reply may open, advance or close the conversation in the store, and the
 * next call reads it from there, so the order of calls within a test matters. open prepares a
 * profile with its members and returns reply, which asks for a reply directly, and select, which
 * acts as a press on a card. Personal data comes from the local database, while group and family
 * data comes from a mocked client.request.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { GROUP_REPORT_CHAT_TYPE } from '@/core/constants/groupReports'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { client } from '@/core/server/client'
import { getFailedMessages } from '@/core/store/selectors/outbox'
import {
  setAccountProfiles,
  setGroupMembers,
  setSelectedAccountProfileId,
} from '@/core/store/slices/accountProfile'
import { clearChatBusinessWatchman } from '@/core/store/slices/chat'
import { addUnprocessedMessage } from '@/core/store/slices/outbox'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { MemberState, ProfileType } from '@/core/types/accountProfile'
import type { ReportKind } from '@/core/types/chatPayloads'
import { Providers } from '@/test/Providers'
import {
  createSampleLocalTransaction,
  createSampleMessage,
  createSampleProfile,
} from '@/test/samples'
import type { ReplyRequest, ReplyType } from './ChatAnalyzer'
import { getPeriodByMessageType } from './periods'
import { useCreateReplies } from './useCreateReplies'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')

const request = jest.mocked(client.request)

/**
 * Picks the first and third report by position, so a change in the order of that list changes what
 * is tested.
 */
const [DEBT, , EXPENSE] = GROUP_REPORT_CHAT_TYPE

const getConversation = () => store.getState().chat.chatBusinessWatchman

/** Opens a profile with two other members, who have the given state. */
async function open(profileType: ProfileType, othersState: MemberState = 'Accepted') {
  store.dispatch(setAccountProfiles([createSampleProfile('home', { profileType })]))
  store.dispatch(setSelectedAccountProfileId('home'))
  // The user stands third on purpose, since cards should list them first. The pending member
  // should appear neither on cards nor in requests.
  store.dispatch(
    setGroupMembers([
      { userId: 'binh', state: othersState },
      { userId: 'chi', state: othersState },
      { userId: 'an', state: 'Accepted' },
      { userId: 'dung', state: 'Pending' },
    ]),
  )
  const { result } = await renderHook(() => ({ reply: useCreateReplies(), realm: useRealm() }), {
    wrapper: Providers,
  })
  await waitFor(() => expect(result.current).not.toBeNull())
  const { realm } = result.current
  // Removes what earlier tests have stored, so that lists and totals contain only the records of
  // the current test.
  await realm.write(() => realm.deleteAll())

  const reply = (type: ReplyType, request: Partial<ReplyRequest> = {}) => {
    // The conversation is read at the time of the call, because an earlier reply may have changed
    // it. Fields of the request replace those of the turn.
    const turn = { chatHistoryId: 't', messageId: 'm', sentAt: 0, conversation: getConversation() }
    return act(() => result.current.reply({ type, ...turn, ...request }))
  }
  /** Selects a period or a report on a card. */
  function select(label: string, reportPeriod?: ReportKind) {
    // A label means nothing by itself: the open conversation decides which type of reply a
    // selected period leads to.
    const [period, type] = getPeriodByMessageType('MISC', label, getConversation())
    return reply(type, { period, reportPeriod })
  }
  return { realm, reply, select }
}

beforeEach(() => {
  // Resetting also drops the answers that a test has set, which clearing the calls would leave in
  // place.
  request.mockReset()
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  // The store outlives a test, so an unfinished conversation would otherwise be continued by the
  // next one.
  store.dispatch(clearChatBusinessWatchman())
})

test('asks for the period of a transaction to delete, and lists the transactions to select from', async () => {
  const { reply, select, realm } = await open('PERSONAL')
  // The record is dated now, so that it falls into "today", the period selected below.
  const record = { ...createSampleLocalTransaction('an', 'home'), date: new Date() }
  await realm.write(() => realm.create(TransactionsCollection, record))

  expect(await reply('DELETE')).toMatchObject([
    { type: 'LIST_TRANSACTION_SELECT_PERIOD', text: 'chat.periodEdit' },
  ])
  expect(getConversation()).toMatchObject({ name: 'DELETE', threadId: 't' })
  expect(await select('today')).toMatchObject([
    {
      type: 'LIST_TRANSACTION',
      action: 'DELETE',
      payload: {
        transactionTitle: 'chat.allTransaction',
        transactionGroups: { totalExpense: 45_000, transactions: [{ _id: record._id }] },
      },
    },
  ])
  // The list ends the conversation, so a period selected later no longer leads to a deletion.
  expect(getConversation()).toBeNull()
})

// The columns are the profile, the state of the other members, the type and text of the reply, and
// the conversation that is open afterwards. No conversation may start in the first two cases,
// where there is nobody to send money to.
test.each<[ProfileType, MemberState, string, string, string | undefined]>([
  ['PERSONAL', 'Accepted', 'MISC', 'messagesReply.sendMoneyWarning', undefined],
  ['GROUP', 'Leaved', 'INVITE_MEMBER', '', undefined],
  ['GROUP', 'Accepted', 'TUTORIAL_SEND_MONEY', '', 'SEND_MONEY'],
])(
  'starts a transfer only in a group with other members: %s, %s',
  async (profile, others, type, text, name) => {
    const { reply } = await open(profile, others)
    // Without a report there are no open balances, so members who have left are not offered as
    // recipients.
    request.mockResolvedValue({ transactionReport: null })
    expect(await reply('SEND_MONEY')).toMatchObject([{ type, text }])
    expect(getConversation()?.name).toBe(name)
  },
)

test('does not ask for the amount of a transfer if it is known', async () => {
  const transactionParams = { amount: 100, description: '' }
  const group = await open('GROUP')
  expect(await group.reply('SEND_MONEY', { transactionParams })).toMatchObject([
    { type: 'SELECT_RECIPIENT_SEND_MONEY', payload: { transactionParams } },
  ])
  // The card for the recipient comes at once, and no step is left open that would ask for the
  // amount again.
  expect(getConversation()?.steps?.every(({ passed }) => passed)).toBe(true)
})

test('asks for the recipient only after the amount of a transfer', async () => {
  const { reply } = await open('GROUP')
  const transactionParams = { amount: 100, description: '' }
  // An amount gets no reply while no transfer has been started.
  expect(await reply('INPUT_MONEY', { transactionParams })).toEqual([])
  await reply('SEND_MONEY')
  // The transfer is now open, but its amount is still missing, so a recipient is not accepted yet.
  expect(await reply('SELECT_RECIPIENT_SEND_MONEY')).toEqual([])

  const [card] = await reply('INPUT_MONEY', { transactionParams })
  // A third of 100 is 33.33, which leaves 100 − 99.99 = 0.01. The user, who is listed first, gets
  // that cent and so has 33.34.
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
  expect(await reply('SELECT_RECIPIENT_SEND_MONEY')).toMatchObject([{ type: 'SEND_MONEY_SUCCESS' }])
  expect(getConversation()).toBeNull()
})

test.each([
  ['if their balance with the user is open', 100, undefined],
  ['if the message names them', 0, 'binh'],
])('offers a former member as the recipient of a transfer %s', async (_, debt, recipientId) => {
  const { reply } = await open('GROUP', 'Leaved')
  // Both other members have left the group. In the first case binh is offered for a debt of 100,
  // in the second for being named in spite of a zero balance. chi has neither and must be missing.
  const reportFilter = [
    { _id: 'binh', debt, receivable: 0 },
    { _id: 'chi', debt: 0, receivable: 0 },
  ]
  request.mockResolvedValue({ transactionReport: { reportFilter } })
  const transactionParams = { amount: 100, description: '' }
  const [card] = await reply('SEND_MONEY', { transactionParams, recipientId })
  // The array has to match in length too, so an additional member would fail the test. Only a
  // recipient named by the message is selected in advance.
  expect(card?.payload).toMatchObject({
    transactionMembers: [{ userId: 'an' }, { userId: 'binh', isSelected: recipientId === 'binh' }],
  })
})

test('requests debts of a group without a period, and its other reports for the selected one', async () => {
  const { select } = await open('GROUP')
  request.mockResolvedValue({ transactionReport: { from: 1, to: 2 } })
  // The debts come at once, without a question about the period. The card is labelled as covering
  // all time, although the server's report has dates of its own.
  expect(await select('reportType.debt', DEBT)).toMatchObject([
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
  expect(request.mock.lastCall?.[1]).toMatchObject({
    params: { isGroup: true, filter: { from: null, to: null } },
  })

  // Unlike debts, expenses need a period, so the first selection returns a card that keeps the
  // chosen report for the next one.
  expect(await select('reportType.expense', EXPENSE)).toMatchObject([
    { type: 'REPORT_EXPENSE_SELECT_PERIOD', payload: { reportPeriod: EXPENSE } },
  ])
  expect(await select('today', EXPENSE)).toMatchObject([
    { type: 'REPORT_EXPENSE', payload: { messageType: 'REPORT_EXPENSE' } },
  ])
  // "Today" starts at local midnight, given in milliseconds.
  expect(request.mock.lastCall?.[1]).toMatchObject({
    params: { filter: { from: new Date().setHours(0, 0, 0, 0) } },
  })
})

test.each(['LIST', 'REPORT_TRANSACTIONS'] as const)(
  'lets the user select a period again after a failed request: %s',
  async (intent) => {
    jest.spyOn(console, 'log').mockReturnValue()
    const { reply, select } = await open('FAMILY')
    // The id equals the messageId that reply sends, which is how the failed request is matched to
    // this message in the outbox.
    const message = { ...createSampleMessage('m'), text: 'this-month' }
    store.dispatch(
      addUnprocessedMessage({ userId: 'an', message, accountProfileId: 'home', threadId: 't' }),
    )
    request.mockRejectedValue(new Error('The server gave no answer'))
    // Opens the conversation that gives the period below its meaning. The request is made only
    // once the period is selected.
    await reply(intent)
    expect(await select('this-month')).toEqual([])
    // No card is added on failure. The message is marked as failed instead, so the user can send
    // the same selection again.
    expect(getFailedMessages(store.getState())).toMatchObject([{ message }])
  },
)

test('requests the expenses of a group with all current and former members', async () => {
  const { reply, select } = await open('GROUP', 'Leaved')
  request.mockResolvedValue({ chatListTransaction: null })
  await reply('LIST_EXPENSE')
  await select('all-the-time')
  // Members who have left are included, as their old expenses still count, while the pending
  // member is not. The order is that of the group's member list.
  const memberIds = ['binh', 'chi', 'an']
  expect(request.mock.lastCall?.[1]).toMatchObject({
    params: {
      type: 'GROUP_EXPENSE',
      paidBy: memberIds,
      paidFor: memberIds,
      sentTo: [],
      timeFilter: { code: 'all-the-time', from: null, to: null },
      chatHistoryId: 't',
    },
  })
})

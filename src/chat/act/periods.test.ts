/*
 * Checks how a text, the type found for it and the running conversation together decide the period
 * and the type of the reply. The clock is fixed because the expected dates are relative to the
 * current day.
 */
import type { MessageType } from '@/core/constants/messageTypes'
import type { ReplyType } from './ChatAnalyzer'
import { getPeriodByMessageType } from './periods'

// At this instant it is 20 May in time zones from UTC-5 eastwards, so the expected days hold
// there.
jest.useFakeTimers({ now: new Date('2026-05-20T05:00:00Z') })

// The columns are text, type, conversation name, expected reply and expected period key. An empty
// key means that no period was taken and the type is returned unchanged.
test.each<[string, ReplyType, MessageType | null, ReplyType, string]>([
  ['this-month', 'MISC', null, 'REPORT_TRANSACTION_SELECT_PERIOD', 'this-month'],
  ['today', 'MISC', 'LIST_EXPENSE', 'LIST_EXPENSE_SELECT_PERIOD', 'today'],
  ['today', 'MISC', 'DELETE', 'LIST_TRANSACTION_SELECT_PERIOD', 'today'],
  ['today', 'MISC', 'REPORT_PAID_BY_YOU_SELECT_PERIOD', 'REPORT_PAID_BY_YOU', 'today'],
  ['today', 'MISC', 'SEND_MONEY', 'REPORT_TRANSACTION_SELECT_PERIOD', 'today'],
  ['today', 'HELP', 'LIST_EXPENSE', 'HELP', ''],
  ['hello', 'MISC', 'LIST_EXPENSE', 'MISC', ''],
  // The request already names the period.
  [
    'report this month',
    'REPORT_TRANSACTIONS',
    null,
    'REPORT_TRANSACTION_SELECT_PERIOD',
    'this-month',
  ],
  ['chi tiêu tuần trước', 'LIST_EXPENSE', null, 'LIST_EXPENSE_SELECT_PERIOD', 'last-week'],
  ["delete yesterday's coffee", 'DELETE', null, 'LIST_TRANSACTION_SELECT_PERIOD', 'yesterday'],
  [
    'show me this months report',
    'REPORT_TRANSACTIONS',
    null,
    'REPORT_TRANSACTION_SELECT_PERIOD',
    'this-month',
  ],
  ['the lunch was yesterday', 'UPDATE', null, 'UPDATE', ''],
  ['report since last week', 'REPORT_TRANSACTIONS', null, 'REPORT_TRANSACTIONS', ''],
  ['this month or last month', 'REPORT_TRANSACTIONS', null, 'REPORT_TRANSACTIONS', ''],
  ['reportType.debt', 'MISC', null, 'REPORT_DEBT', 'all-the-time'],
  [
    'reportType.paidOther',
    'MISC',
    'LIST',
    'REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD',
    'all-the-time',
  ],
])(
  'replies to "%s" of type %s, during the conversation %s, with %s',
  (text, type, name, reply, key) => {
    const [period, replyType] = getPeriodByMessageType(type, text, name && { name })
    expect([replyType, period.key]).toEqual([reply, key])
  },
)

test('returns the first and the last day of a period', () => {
  const [{ from, to }] = getPeriodByMessageType('MISC', 'last-7-days', null)
  // Comparing date strings ignores the time of day. Today counts as one of the seven days, so the
  // range starts on 14 May.
  expect([from, to].map((date) => new Date(date ?? '').toDateString())).toEqual([
    'Thu May 14 2026',
    'Wed May 20 2026',
  ])
})

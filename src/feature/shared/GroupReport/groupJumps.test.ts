/*
 * Checks which members, period and tags reach the filters that lead from a group's totals to its
 * transactions. The table test writes each filter, turns its four member lists into one short
 * string and compares that with the expected one. The last test also opens a view from a filter,
 * to check the whole way into the history.
 */
import { TIME_OBJECT } from '@/core/constants'
import type { GroupReportType } from '@/core/types/report'
import type { JumpFilter, TransactionFilterType } from '@/core/types/transaction'
import { codesOf, openView } from '@/data/transaction/transactionFilter'
import { DEFAULT_VIEW } from '@/data/transaction/transactionView'
import { writeMemberJump, writeTotalJump } from './groupJumps'

const member = (userId: string) => ({ userId, userName: userId })
/**
 * The user has the id 'an', so 'an' in an expected string stands for `you`.
 */
const [you, binh, chi, dung] = [member('an'), member('binh'), member('chi'), member('dung')]

const view = { ...DEFAULT_VIEW, dateRange: { ...TIME_OBJECT['this-month'] }, tags: ['trip'] }
/**
 * `paidBy` includes the user on purpose: the total of what others paid has to drop 'an' and keep
 * 'chi'.
 */
const narrowed = { ...view, paidBy: [you, chi], sentTo: [chi], receivedFrom: [dung] }
/**
 * The order of `involved` differs from that of `others`. The expected 'binh+dung' shows that the
 * result follows `others`, and that 'an' falls out because the user is not in it.
 */
const group = { you, others: [binh, chi, dung], involved: ['dung', 'an', 'binh'] }

/**
 * This order gives the positions in the expected strings: '. an . .' means that only 'paid-for'
 * has a member.
 */
const LISTS: TransactionFilterType[] = ['paid-by', 'paid-for', 'sent-to', 'received-from']

/** Who stands in the four lists; a dot is an empty one. */
const membersOf = (filter: JumpFilter) =>
  LISTS.map((list) => {
    const members = codesOf(filter, list)
    return members.map((code) => (typeof code === 'string' ? code : code.userId)).join('+') || '.'
  }).join(' ')

// After the type come the results for the plain view, for the narrowed view and for the single
// member chi.
test.each<[GroupReportType, string, string, string]>([
  [
    'TOTAL_DEBT',
    'binh+dung binh+dung binh+dung binh+dung',
    'binh+dung binh+dung binh+dung binh+dung',
    'chi chi chi chi',
  ],
  ['TOTAL_EXPENSE', '. an . .', '. an . .', '. . . .'],
  ['TOTAL_PAID_BY_YOU', 'an . . .', 'an . . .', '. chi . .'],
  ['TOTAL_OTHER_PAID_FOR_YOU', 'binh+chi+dung . . .', 'chi . . .', 'chi . . .'],
  ['TOTAL_MONEY_SENT', '. . binh+chi+dung .', '. . chi .', '. . chi .'],
  ['TOTAL_MONEY_RECEIVED', '. . . binh+chi+dung', '. . . dung', '. . . chi'],
])('%s leads to the transactions of %s', (type, all, ofNarrowed, ofMember) => {
  expect(membersOf(writeTotalJump(type, view, group))).toBe(all)
  expect(membersOf(writeTotalJump(type, narrowed, group))).toBe(ofNarrowed)
  expect(membersOf(writeMemberJump(type, view, chi))).toBe(ofMember)
})

test('the history opens with the period and the tags of the report, and nothing else of it', () => {
  const params = { filters: writeMemberJump('TOTAL_MONEY_SENT', narrowed, chi) }
  // The fallback period is all the time, yet the result must keep this month, so the period in the
  // filter has to win.
  const opened = openView({ params }, TIME_OBJECT['all-the-time'], () => '')
  expect(opened).toEqual({ ...view, sentTo: [chi] })
})

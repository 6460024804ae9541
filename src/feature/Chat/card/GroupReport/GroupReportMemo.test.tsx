/*
 * Renders the group report card inside the app's providers and checks its texts and the navigation
 * that a press starts. The translation and the Redux store are filled first, because the card's
 * hook reads the user and the group from there while it renders. One scenario runs with both forms
 * of a period, one created on the device and one from the server, and must end in the same
 * filters. Navigation is mocked, so the tests read the parameters from the recorded call.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { GroupReportReplyType } from '@/chat/act/ChatAnalyzer'
import { navigate } from '@/core/navigation/navigationRef'
import {
  setAccountProfiles,
  setGroupMembers,
  setSelectedAccountProfileId,
} from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatPeriod } from '@/core/types/chatPayloads'
import type { TransactionReport } from '@/core/types/report'
import { cardThread as thread } from '@/test/cardThread'
import { Providers } from '@/test/Providers'
import { createSampleMessage, createSampleProfile } from '@/test/samples'
import { GroupReportMemo } from './GroupReportMemo'

jest.mock('@/core/navigation/navigationRef')

beforeEach(() => jest.clearAllMocks())

/**
 * The user "an" belongs to the selected group profile, so the report has a "you" and two others.
 */
async function renderCard(
  type: GroupReportReplyType,
  period: ChatPeriod,
  transactionReport: TransactionReport,
) {
  TranslateService.apply('en')
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  store.dispatch(setAccountProfiles([createSampleProfile('trip', { profileType: 'GROUP' })]))
  store.dispatch(setSelectedAccountProfileId('trip'))
  store.dispatch(setGroupMembers([{ userId: 'an' }, { userId: 'binh' }, { userId: 'chi' }]))
  // The report is nested twice because the hook reads payload.transactionReport.transactionReport.
  const message = {
    ...createSampleMessage('1'),
    type,
    payload: { period, transactionReport: { transactionReport } },
  }
  await render(<GroupReportMemo message={message} thread={thread} />, { wrapper: Providers })
}

/**
 * Months count from zero in Date, so 5 is June.
 */
const juneDates = { from: new Date(2026, 5, 1), to: new Date(2026, 5, 30) }
const sendBy = [
  { _id: 'chi', userProfileName: 'Chi', amount: 2 },
  { _id: 'binh', userProfileName: 'Bình', amount: 1 },
]

// The device form has a key, a label and Date objects; the server form has a code, a name and
// timestamps in milliseconds.
test.each<[string, ChatPeriod]>([
  ['created on the device', { key: 'last-month', label: 'last-month', ...juneDates }],
  [
    'loaded from the server',
    { code: 'last-month', name: 'last-month', from: +juneDates.from, to: +juneDates.to },
  ],
])('opens the transactions of the same period from a report %s', async (_, period) => {
  await renderCard('REPORT_SEND_MONEY', period, { sendBy })
  await screen.findByText('This is report last month')
  screen.getByText('Last month (06/01/2026 - 06/30/2026)')
  // Chi received 2 of the total of 3, which is 66.67%.
  screen.getByText('(66.67%)')
  await act(() => fireEvent.press(screen.getByText('Bình')))
  // The hook navigates in a callback, so the call may come after the press has returned.
  await waitFor(() => expect(navigate).toHaveBeenCalled())
  const [, params] = jest.mocked(navigate).mock.lastCall ?? []
  // Other filters may be present in any order, but the member filter must match exactly.
  const filters = expect.arrayContaining([
    expect.objectContaining({ codes: ['last-month'], from: juneDates.from.toISOString() }),
    { type: 'sent-to', codes: [{ userId: 'binh', userName: 'Bình' }] },
  ])
  expect(params).toMatchObject({ chatScreenParams: { filters }, isFromChatReport: true })
})

test('shows no dates for all time, even if the message has some', async () => {
  const now = Date.now()
  await renderCard('REPORT_EXPENSE', { code: 'all-the-time', from: now, to: now }, {})
  // A string matches only the whole text, so a label followed by dates would fail here.
  await screen.findByText('All the time')
})

/*
 * Tests the cards that offer choices, by pressing their buttons and by typing their labels. All
 * tests share one mocked `thread`, whose recorded calls show what a card sent or added to the
 * chat. Typed text goes through `runTextAction`, which reports whether a card on screen accepted
 * it.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { ReportKind } from '@/core/types/chatPayloads'
import { runTextAction } from '@/feature/Chat/card/textActions'
import { cardThread as thread } from '@/test/cardThread'
import { Providers } from '@/test/Providers'
import { createSampleMessage, createSampleProfile } from '@/test/samples'
import { HelpMemo } from './HelpMemo'
import { PeriodMemo } from './PeriodMemo'

const wrapper = Providers
const press = (text: string) => act(() => fireEvent.press(screen.getByText(text)))

// The mocked `thread` and the language outlive a single test. Without this reset, calls from
// earlier tests would be counted, and the English labels might not be found.
beforeEach(() => {
  jest.clearAllMocks()
  TranslateService.apply('en')
})

const MONEY_SENT: ReportKind = { label: 'reportType.moneySent', key: 'total-money-sent' }

test('sends the type of the group report together with the period', async () => {
  const payload = { reportPeriod: MONEY_SENT }
  const type = 'REPORT_SEND_MONEY_SELECT_PERIOD'
  const message = { ...createSampleMessage('1'), type, payload } as const
  await render(<PeriodMemo message={message} thread={thread} />, { wrapper })
  await press('Last 7 days')
  // The text is the label key of the chosen period, but `period` holds the report kind from the
  // message's payload, not the chosen period.
  expect(thread.onSend).toHaveBeenCalledWith('last-7-days', { period: MONEY_SENT })
})

test('selects an offered choice when the user types its label in either language', async () => {
  const message = { ...createSampleMessage('1'), type: 'PERIOD', payload: {} } as const
  const { rerender } = await render(<PeriodMemo message={message} thread={thread} />, { wrapper })
  const submitText = (text: string) => act(() => runTextAction(text))
  // Matches the Vietnamese label "Tháng này" although the app is in English, and despite the
  // missing accents and the added exclamation mark.
  expect(await submitText('thang nay!')).toBe(true)
  expect(await submitText('LAST WEEK')).toBe(true)
  expect(await submitText('coffee 30k')).toBe(false)
  expect(thread.onSend.mock.calls.map(([text]) => text)).toEqual(['this-month', 'last-week'])

  // An old message renders no chips, so its labels are no longer offered and the same words count
  // as ordinary text.
  await rerender(<PeriodMemo message={message} thread={{ ...thread, isOldMessage: true }} />)
  expect(await submitText('Tháng này')).toBe(false)
})

// Each row holds the test name, the profile's fields and the labels expected to reach `onSend`
// after both buttons are pressed.
test.each<[string, Partial<AccountProfile>, string[]]>([
  [
    'does not let former members of a family add an expense',
    { profileType: 'FAMILY' },
    ['Expense History'],
  ],
  [
    'sends all help topics of former members of a group',
    { profileType: 'GROUP' },
    ['Add Expense', 'Expense History'],
  ],
])('%s', async (_, profile, sentTexts) => {
  store.dispatch(
    setAccountProfiles([createSampleProfile('p', { ...profile, isUserNotInProfile: true })]),
  )
  store.dispatch(setSelectedAccountProfileId('p'))
  const message = { ...createSampleMessage('1'), type: 'HELP', payload: {} } as const
  await render(<HelpMemo message={message} thread={thread} />, { wrapper })
  await screen.findByText('Add Expense')
  await press('Add Expense')
  await press('Expense History')
  // Compares the complete list of calls, so a blocked button that still sent its label would fail
  // the test.
  expect(thread.onSend.mock.calls).toEqual(sentTexts.map((text) => [text]))
  if (profile.profileType === 'FAMILY') {
    // The notice is added by a timer after the press, so the test has to wait for it.
    await waitFor(() => expect(thread.setMessages).toHaveBeenCalledTimes(1))
  }
})

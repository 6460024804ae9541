import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { navigate } from '@/core/navigation/navigationRef'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import { cardThread as thread } from '@/test/cardThread'
import { Providers } from '@/test/Providers'
import { createSampleMessage } from '@/test/samples'
import { ReportMemo } from './ReportMemo'

jest.mock('@/core/navigation/navigationRef')

type Report = ChatPayloads['report']

const createJunePeriod = (firstDay: number, lastDay: number) => ({
  from: new Date(2026, 5, firstDay).getTime(),
  to: new Date(2026, 5, lastDay, 23, 59).getTime(),
})

const createReport = (days: object): Report['transactionReport'] => ({ transactionReport: days })

const expenses = {
  type: 'EXPENSE',
  totalAmount: 5,
  amountsByTime: [{ date: '2026-06-01', year: 2026, amount: 5 }],
}

async function renderReport(payload: Report) {
  TranslateService.apply('en')
  const message = { ...createSampleMessage('1'), type: 'REPORT_TRANSACTIONS', payload } as const
  await render(<ReportMemo message={message} thread={{ ...thread, isOldMessage: true }} />, {
    wrapper: Providers,
  })
  await screen.findByText('Report')
}

test.each<[string, Report, string, boolean]>([
  [
    'of one day',
    {
      period: { key: 'today', ...createJunePeriod(9, 9) },
      transactionReport: createReport(createJunePeriod(9, 9)),
    },
    'Today (06/09/2026)',
    false,
  ],
  [
    'of a week, loaded from the server',
    {
      transactionReport: createReport({
        ...createJunePeriod(8, 14),
        timeFilter: { code: 'last-week' },
      }),
    },
    'Last week (06/08/2026 - 06/14/2026)',
    true,
  ],
  [
    'of all time with only a few days',
    {
      period: { key: 'all-the-time' },
      transactionReport: createReport({ ...createJunePeriod(1, 3), amountsByType: [expenses] }),
    },
    'All the time (06/01/2026 - 06/03/2026)',
    false,
  ],
  [
    'of all time without transactions',
    { period: { key: 'all-the-time' }, transactionReport: createReport(createJunePeriod(9, 9)) },
    'All the time',
    false,
  ],
  ['without data', { period: { key: 'all-the-time' } }, 'All the time', false],
])('shows the dates, and charts if there are enough days, in a report %s', async (...testCase) => {
  const [, payload, caption, hasChart] = testCase
  await renderReport(payload)
  expect(screen.getByText(caption)).toBeOnTheScreen()
  expect(screen.queryByText('No income') !== null).toBe(hasChart)
})

test('opens the income for the dates of an older report', async () => {
  const period = { key: 'this-week', ...createJunePeriod(8, 14) }
  await renderReport({ period, transactionReport: createReport(createJunePeriod(8, 14)) })
  await act(() => fireEvent.press(screen.getByText('Income')))
  await waitFor(() => expect(navigate).toHaveBeenCalled())
  expect(navigate).toHaveBeenCalledWith(
    'REPORT',
    expect.objectContaining({
      chatScreenParams: {
        filters: [
          {
            type: 'date-range',
            codes: ['this-week'],
            from: new Date(period.from).toISOString(),
            to: new Date(period.to).toISOString(),
          },
          { type: 'income', codes: ['active-income', 'passive-income'] },
          { type: 'expense', codes: [] },
          { type: 'tags', codes: [] },
        ],
      },
    }),
  )
})

import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { navigate } from '@/core/navigation/navigationRef'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import { cardThread as thread } from '@/test/cardThread'
import { Providers } from '@/test/Providers'
import { sampleMessage } from '@/test/samples'
import { ReportMemo } from './ReportMemo'

jest.mock('@/core/navigation/navigationRef')

type Report = ChatPayloads['report']

const june = (first: number, last: number) => ({
  from: new Date(2026, 5, first).getTime(),
  to: new Date(2026, 5, last, 23, 59).getTime(),
})

const reportOf = (days: object): Report['transactionReport'] => ({ transactionReport: days })

const spent = {
  type: 'EXPENSE',
  totalAmount: 5,
  amountsByTime: [{ date: '2026-06-01', year: 2026, amount: 5 }],
}

async function open(payload: Report) {
  TranslateService.apply('en')
  const message = { ...sampleMessage('1'), type: 'REPORT_TRANSACTIONS', payload } as const
  await render(<ReportMemo message={message} thread={{ ...thread, isOldMessage: true }} />, {
    wrapper: Providers,
  })
  await screen.findByText('Report')
}

test.each<[string, Report, string, boolean]>([
  [
    'of a day',
    { period: { key: 'today', ...june(9, 9) }, transactionReport: reportOf(june(9, 9)) },
    'Today (06/09/2026)',
    false,
  ],
  [
    'of a week, as the server has kept it',
    { transactionReport: reportOf({ ...june(8, 14), timeFilter: { code: 'last-week' } }) },
    'Last week (06/08/2026 - 06/14/2026)',
    true,
  ],
  [
    'of few days of all time',
    {
      period: { key: 'all-the-time' },
      transactionReport: reportOf({ ...june(1, 3), amountsByType: [spent] }),
    },
    'All the time (06/01/2026 - 06/03/2026)',
    false,
  ],
  [
    'of all time without records',
    { period: { key: 'all-the-time' }, transactionReport: reportOf(june(9, 9)) },
    'All the time',
    false,
  ],
  ['that is missing', { period: { key: 'all-the-time' } }, 'All the time', false],
])('a report %s names its days, and has bars when there are enough of them', async (...given) => {
  const [, payload, caption, hasChart] = given
  await open(payload)
  expect(screen.getByText(caption)).toBeOnTheScreen()
  expect(screen.queryByText('No income') !== null).toBe(hasChart)
})

test('a former report still leads to the incomes of its own days', async () => {
  const period = { key: 'this-week', ...june(8, 14) }
  await open({ period, transactionReport: reportOf(june(8, 14)) })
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

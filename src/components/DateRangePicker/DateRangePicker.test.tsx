/*
 * Tests the picker through its accessible labels, from the list of periods to the calendar and its
 * error messages. `Parent` holds the range as a real screen would, while a mock records the key of
 * each reported range. The clock and the language are fixed before each render, because the
 * expected labels depend on both.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import Toast from 'react-native-toast-message'
import { type Period, TIME_LIST, TIME_OBJECT } from '@/core/constants/dateRanges'
import TranslateService from '@/core/translation/TranslateService'
import { DateRangePicker } from './DateRangePicker'

const onChangeRange = jest.fn()
async function press(name: string) {
  await fireEvent.press(screen.getByLabelText(name))
  // A second press within this time would count as a double tap.
  await act(async () => jest.advanceTimersByTime(400))
}

/** Passes a new range object on every render and stores each reported range. */
function Parent() {
  const [range, setRange] = useState<Period>(TIME_OBJECT.today)
  return (
    <DateRangePicker
      label="Date range"
      currentRange={{ ...range }}
      timeLists={TIME_LIST}
      onChangeRange={(next) => {
        // Stores only the key, so the tests can compare the calls as plain strings.
        onChangeRange(next.key)
        setRange({ ...next })
      }}
    />
  )
}

beforeEach(async () => {
  // Months count from zero, so this is noon on March 15, 2025, and the calendar days pressed below
  // are all in the same month.
  jest.useFakeTimers({ now: new Date(2025, 2, 15, 12) })
  jest.spyOn(Toast, 'show').mockClear()
  onChangeRange.mockClear()
  TranslateService.apply('en')
  await render(<Parent />)
})

it('reports the initial range and each choice once, even if its parent passes new objects', async () => {
  // The first report comes from mounting, before any press.
  expect(onChangeRange.mock.calls).toEqual([['today']])
  await press('Date range: Today')
  await press('Last 7 days')
  expect(onChangeRange.mock.calls).toEqual([['today'], ['last-7-days']])
  expect(screen.getByLabelText('Date range: Last 7 days')).toBeVisible()
})

it('accepts a custom range only if its start is not after its end', async () => {
  // Confirms the calendar and returns the text of the latest toast. An older toast would also be
  // returned if no new one appeared, so each step expects a different message.
  const done = async () => {
    await press('Done')
    return jest.mocked(Toast.show).mock.lastCall?.[0].text1
  }
  await press('Date range: Today')
  await press('Custom')
  expect(await done()).toBe(TranslateService.translate('toast.calendar.requireDate'))
  await press('Monday, March 10, 2025')
  expect(await done()).toBe(TranslateService.translate('toast.calendar.endDateError'))
  // Until this press, selecting a day changes the start date.
  await press('End Date')
  await press('Wednesday, March 05, 2025')
  expect(await done()).toBe(TranslateService.translate('toast.calendar.dateError'))
  expect(onChangeRange.mock.calls).toEqual([['today']])

  // The failed attempt keeps both dates and leaves the end date active, so this press moves the
  // end from March 5 to March 10. A range of one day is valid, because it runs from the start of
  // that day to its end.
  await press('Monday, March 10, 2025')
  await press('Done')
  expect(onChangeRange).toHaveBeenLastCalledWith('custom')
  expect(screen.getByLabelText('Date range: 03/10/2025 - 03/10/2025')).toBeVisible()
})

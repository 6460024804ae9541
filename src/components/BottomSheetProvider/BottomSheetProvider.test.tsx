/*
 * Opens the sheet through the shared service, presses controls by their accessibility labels and
 * checks what reaches `onChangeOptions`. A table covers the ways of closing with and without a
 * result, and a separate test covers reopening during the close. Each test starts with a newly
 * mounted provider, an emptied mock and fake timers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { BottomSheetProviderService } from '@/components/overlays/references'
import TranslateService from '@/core/translation/TranslateService'
import { BottomSheetProvider } from './BottomSheetProvider'
import type { SheetOptions } from './sheetOptions'

/**
 * The feature panels render nothing, because the tests here open only `sort`, `frequency` and
 * `selectMember`.
 */
const noPanel = () => null
const panels = {
  filter: noPanel,
  transactionStep: noPanel,
  addExchangeRateCurrencies: noPanel,
}
const onChangeOptions = jest.fn()

/**
 * Adds the same mock to whatever options a test passes, so a single place records the results of
 * all sheets.
 */
const show = (options: SheetOptions) =>
  act(async () => BottomSheetProviderService.show({ ...options, onChangeOptions }))
const press = (name: string) => fireEvent.press(screen.getByLabelText(name))

beforeEach(async () => {
  // Comes before the render, so timers started while mounting are fake too.
  jest.useFakeTimers()
  onChangeOptions.mockClear()
  TranslateService.apply('en')
  await render(<BottomSheetProvider panels={panels} />)
})

const sort: SheetOptions = {
  type: 'sort',
  leftIconName: 'close',
  params: { sortBy: 2, orderBy: 20, groupBy: 3 },
}
const frequency: SheetOptions = {
  type: 'frequency',
  rightIconName: 'close',
  params: { frequency: ['Fri'] },
}
const recipients: SheetOptions = {
  type: 'selectMember',
  rightIconName: 'close',
  params: { members: [{ userId: 'a', userProfileName: 'Lan' }, { userId: 'b' }] },
}

// Each row holds the test name, the options, the labels to press in order and the expected
// results. An empty list means that the callback must not run at all.
it.each([
  [
    'the given options if nothing changes',
    sort,
    ['Apply'],
    [{ sortBy: 2, orderBy: 20, groupBy: 3 }],
  ],
  ['the last choice', sort, ['Date', 'Apply'], [{ sortBy: 1, orderBy: 11, groupBy: 1 }]],
  [
    'no grouping for a list sorted by amount',
    sort,
    ['Amount', 'Apply'],
    [{ sortBy: 2, orderBy: 21, groupBy: null }],
  ],
  ['nothing when the left button closes it', sort, ['Date', 'Close'], []],
  ['the choice when the right button closes it', frequency, ['Monday', 'Close'], [['Fri', 'Mon']]],
  [
    'the selected member with its index',
    recipients,
    ['Lan', 'Apply'],
    [{ userId: 'a', userProfileName: 'Lan', indexMemberSelected: 0 }],
  ],
  ['no member when it is closed without "Apply"', recipients, ['Lan', 'Close'], []],
  ['no member when none is selected', recipients, ['Apply'], []],
])('returns %s', async (_, options, presses, results) => {
  await show(options)
  for (const name of presses) await press(name)
  // `flat` removes one level, the argument list of each call. One call with `['Fri', 'Mon']` is
  // recorded as `[[['Fri', 'Mon']]]` and becomes `[['Fri', 'Mon']]`, so a second call would add an
  // element and fail the row.
  expect(onChangeOptions.mock.calls.flat()).toEqual(results)
})

it('shows the new options when it reopens right after closing', async () => {
  await show({ ...frequency, labelHeader: 'First' })
  await press('Monday')
  await act(async () => BottomSheetProviderService.close())
  // No time has passed since `close`, so this opening overlaps the closing. Advancing the timers
  // afterwards shows that late work from the first closing neither hides the second sheet nor
  // brings back its ticked Monday.
  await show({ type: 'frequency', labelHeader: 'Second' })
  await act(async () => jest.advanceTimersByTime(1000))

  expect(screen.getByText('Second')).toBeVisible()
  expect(screen.getByLabelText('Monday')).not.toBeChecked()
})

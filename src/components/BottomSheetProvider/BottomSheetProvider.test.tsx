import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { BottomSheetProviderService } from '@/components/overlays/references'
import TranslateService from '@/core/translation/TranslateService'
import { BottomSheetProvider } from './BottomSheetProvider'
import type { SheetOptions } from './sheetOptions'

const noPanel = () => null
const panels = {
  filter: noPanel,
  transactionStep: noPanel,
  addExchangeRateCurrencies: noPanel,
}
const onChangeOptions = jest.fn()

const show = (options: SheetOptions) =>
  act(async () => BottomSheetProviderService.show({ ...options, onChangeOptions }))
const press = (name: string) => fireEvent.press(screen.getByLabelText(name))

beforeEach(async () => {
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
const days: SheetOptions = {
  type: 'frequency',
  rightIconName: 'close',
  params: { frequency: ['Fri'] },
}
const recipients: SheetOptions = {
  type: 'selectMember',
  rightIconName: 'close',
  params: { members: [{ userId: 'a', userProfileName: 'Lan' }, { userId: 'b' }] },
}

it.each([
  ['what it was given', sort, ['Apply'], [{ sortBy: 2, orderBy: 20, groupBy: 3 }]],
  ['the last choice', sort, ['Date', 'Apply'], [{ sortBy: 1, orderBy: 11, groupBy: 1 }]],
  ['a plain list', sort, ['Amount', 'Apply'], [{ sortBy: 2, orderBy: 21, groupBy: null }]],
  ['nothing when closed at the left', sort, ['Date', 'Close'], []],
  ['the choice when closed at the right', days, ['Monday', 'Close'], [['Fri', 'Mon']]],
  [
    'the first of the members',
    recipients,
    ['Lan', 'Apply'],
    [{ userId: 'a', userProfileName: 'Lan', indexMemberSelected: 0 }],
  ],
  ['no member that was not applied', recipients, ['Lan', 'Close'], []],
  ['no member when none is chosen', recipients, ['Apply'], []],
])('hands back %s', async (_, options, presses, results) => {
  await show(options)
  for (const name of presses) await press(name)
  expect(onChangeOptions.mock.calls.flat()).toEqual(results)
})

it('starts anew, and keeps its options, when it is shown right after it was closed', async () => {
  await show({ ...days, labelHeader: 'First' })
  await press('Monday')
  await act(async () => BottomSheetProviderService.close())
  await show({ type: 'frequency', labelHeader: 'Second' })
  await act(async () => jest.advanceTimersByTime(1000))

  expect(screen.getByText('Second')).toBeVisible()
  expect(screen.getByLabelText('Monday')).not.toBeChecked()
})

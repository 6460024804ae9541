/*
 * Tests the currency panel through what a user can reach: the search field, the rows and the
 * footer button. Each test starts from a new render with VND and EUR selected, and tells the two
 * lists apart by the checked state of their rows.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import TranslateService from '@/core/translation/TranslateService'
import { getCurrencyByCode } from '@/core/utils/getCurrencyByCode'
import { AddExchangeRateCurrencies } from './AddExchangeRateCurrencies'

const handleDoneSelectCurrencies = jest.fn()
const hide = jest.fn()

/**
 * Returns the codes in displayed order, as the first three characters of each row's label. Gives
 * an empty array when no row matches.
 */
const rows = (checked: boolean) =>
  screen
    .queryAllByRole('checkbox', { checked })
    .map((row) => String(row.props.accessibilityLabel ?? row.props['aria-label']).slice(0, 3))
const search = (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText('Search by code, name'), text)
const press = (name: RegExp) => fireEvent.press(screen.getByLabelText(name))

beforeEach(async () => {
  TranslateService.apply('en')
  await render(
    <AddExchangeRateCurrencies
      label="Add Currency"
      exchangeRateOptions={{
        selectedCurrencies: ['VND', 'EUR'].map(getCurrencyByCode),
        handleDoneSelectCurrencies,
      }}
      hide={hide}
    />,
  )
})

// UAH has no "vn" in its code, so that row can match only through the currency's name.
test.each([
  ['đồng', ['VND'], []],
  ['vn', ['VND'], ['UAH']],
  ['são', [], ['STD']],
  ['SAO TOME', [], ['STD']],
])(
  'finds currencies by code or name for "%s", with or without accents',
  async (text, chosen, others) => {
    await search(text)
    expect(rows(true)).toEqual(chosen)
    expect(rows(false)).toEqual(others)
  },
)

test('moves a pressed currency to the end of the other list, and returns the selection on "Done"', async () => {
  await search('yen')
  await press(/^JPY/)
  expect(rows(true)).toEqual(['JPY'])
  // The search for "yen" hides VND, so it has to be cleared before that row can be pressed.
  await search('')
  await press(/^VND/)
  // Adding JPY to VND and EUR puts it last, and removing VND then leaves EUR and JPY.
  expect(rows(true)).toEqual(['EUR', 'JPY'])
  await press(/^EUR/)

  await fireEvent.press(screen.getByText('Done'))
  expect(handleDoneSelectCurrencies).toHaveBeenCalledWith([getCurrencyByCode('JPY')])
  expect(hide).toHaveBeenCalled()
})

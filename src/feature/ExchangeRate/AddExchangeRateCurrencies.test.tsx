import { fireEvent, render, screen } from '@testing-library/react-native'
import TranslateService from '@/core/translation/TranslateService'
import { getCurrencyByCode } from '@/core/utils/getCurrencyByCode'
import { AddExchangeRateCurrencies } from './AddExchangeRateCurrencies'

const handleDoneSelectCurrencies = jest.fn()
const hide = jest.fn()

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

test.each([
  ['đồng', ['VND'], []],
  ['vn', ['VND'], ['UAH']],
  ['são', [], ['STD']],
  ['SAO TOME', [], ['STD']],
])(
  '"%s" finds a currency by its code and its name, with or without accents',
  async (text, chosen, others) => {
    await search(text)
    expect(rows(true)).toEqual(chosen)
    expect(rows(false)).toEqual(others)
  },
)

test('what changes sides during a search goes to the end, and "Done" hands back the chosen ones', async () => {
  await search('yen')
  await press(/^JPY/)
  expect(rows(true)).toEqual(['JPY'])
  await search('')
  await press(/^VND/)
  expect(rows(true)).toEqual(['EUR', 'JPY'])
  await press(/^EUR/)

  await fireEvent.press(screen.getByText('Done'))
  expect(handleDoneSelectCurrencies).toHaveBeenCalledWith([getCurrencyByCode('JPY')])
  expect(hide).toHaveBeenCalled()
})

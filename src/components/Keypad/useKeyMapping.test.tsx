/*
 * Types whole strings through `useKeyMapping` and checks the amount left in a small stateful
 * field, once with the calculator's key handler and once with the numeric one. The language is
 * applied before rendering, because the hook reads its decimal mark while it renders.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useState } from 'react'
import { Provider } from 'react-redux'
import { applyCalculatorKey } from '@/core/money/calculator'
import { applyKeyToAmount } from '@/core/money/typedAmount'
import { configureCustomStore } from '@/core/store/configureCustomStore'
import TranslateService from '@/core/translation/TranslateService'
import { useKeyMapping } from './useKeyMapping'

/**
 * "." and "," are absent because the hook turns them into `decimalKey` before it looks at `keys`.
 */
const KEYS = Object.fromEntries([...'0123456789+⌫'].map((key) => [key, key]))

const KEYPADS = {
  calculator: { decimalKey: ',', press: applyCalculatorKey },
  numeric: { decimalKey: '.', press: (text: string, key: string) => applyKeyToAmount(text, key) },
}

type Keypad = typeof KEYPADS.calculator

function useField({ decimalKey, press }: Keypad) {
  const [value, setValue] = useState('0')
  // One typed key can send several: after "1,50", another 0 sends ⌫⌫⌫, 5, 0 and 0. The updater
  // lets each build on the text before it, giving "1500".
  const onKey = (key: string) => setValue((text) => press(text, key))
  return { value, ...useKeyMapping({ value, keys: KEYS, decimalKey, onKey }) }
}

async function type(typedKeys: string, keypad: Keypad) {
  const { result, unmount } = await renderHook(useField, {
    initialProps: keypad,
    wrapper: ({ children }) => <Provider store={configureCustomStore()}>{children}</Provider>,
  })
  // Each key needs its own `act`, so that the next `enterKey` sees the rendered `value`.
  for (const name of typedKeys) await act(async () => result.current.enterKey(name))
  await unmount()
  return result.current.value.replace(',', '.')
}

test.each([
  ['vi', '12.5', '12.5'],
  ['vi', '12,5', '12.5'],
  ['vi', '1.500', '1500'],
  ['vi', '1.500.000', '1500000'],
  ['vi', '1.500,5', '1500.5'],
  ['vi', '0.500', '0.50'],
  ['en', '12,5', '12.5'],
  ['en', '12.5', '12.5'],
  ['en', '1,500,000.25', '1500000.25'],
  // The language's own decimal mark always starts the decimals. An amount has at most two.
  ['en', '12.500', '12.50'],
  // Deleted digits no longer count.
  ['vi', '12.50⌫⌫⌫500', '12500'],
])('in "%s" the keys %s enter %s', async (language, figures, amount) => {
  TranslateService.apply(language)
  expect(await type(figures, KEYPADS.calculator)).toBe(amount)
  expect(await type(figures, KEYPADS.numeric)).toBe(amount)
})

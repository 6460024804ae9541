/*
 * Converts one typed amount into a list of target currencies. The calculator's text is parsed on
 * each render, and each row then gets two conversions from the same base currency: one for the
 * amount and one for a single unit. Input, the choice of base currency and changes to the list go
 * back through `useExchangeRate`, which keeps them in the store. The keypad is drawn only while it
 * is open.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Calculator } from '@/components/Calculator/Calculator'
import { CALCULATOR_HEIGHT } from '@/components/Calculator/calculatorHeight'
import { CalculatorInput } from '@/components/CalculatorInput/CalculatorInput'
import { HideKeyboard } from '@/components/HideKeyboard/HideKeyboard'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, COLUMN, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useCurrency } from '@/data/exchangeRate/useCurrency'
import { useExchangeRate } from './useExchangeRate'
import { ExchangeRateItemMemo } from './widget/ExchangeRateItemMemo'

/** Shown instead of an amount if there is no exchange rate. */
const NO_RATE = '–'

/** Converts an amount into several currencies. */
export function ExchangeRateScreen() {
  const { t } = useTranslate()
  // `exchangeCurrency` does the arithmetic, while the other two helpers supply the symbol and the
  // decimal mark for display.
  const { exchangeCurrency, getCurrencySymbol, detectDecimalPointByLocale } = useCurrency()
  // `state.value` is text that can hold a decimal comma and a pending operation, so it has to be
  // parsed before it is converted. For "12,5+1" the comma becomes a point and parsing stops at the
  // plus sign, which gives 12.5. The rows therefore keep their amounts until the sum is finished.
  const { currency, ...state } = useExchangeRate()

  // `parseFloat` reads only the first number of an unfinished calculation, such as "12+3".
  const amount = Number.parseFloat(state.value.replace(',', '.'))
  // Returns text that is ready for display. The base currency is fixed for the render, so callers
  // pass just the number of units and the target.
  const convert = (units: number, targetCurrency: string) => {
    const converted = exchangeCurrency({
      baseCurrency: currency,
      targetCurrency,
      amount: units,
      isExchangeRate: true,
    })
    // A result of -1 stands for a missing rate and must not be shown as an amount. Otherwise the
    // point is replaced by the mark of the current language, so 0.135 becomes "0,135" in
    // Vietnamese.
    return converted === -1 ? NO_RATE : String(converted).replace('.', detectDecimalPointByLocale())
  }

  return (
    <HideKeyboard onPress={state.onHideCalc}>
      <View style={styles.screen}>
        <View style={styles.column}>
          <CalculatorInput
            isShowLabel={false}
            hasCurrencySymbol
            value={state.value}
            errorMessage={state.isFull ? t('error.amountIsFull') : undefined}
            currencyCode={currency}
            onSelected={state.setCurrency}
            isVisibleCalc={state.isVisibleCalc}
            onPress={state.onShowCalc}
          />
          <Text type="label" accessibilityRole="header" aria-level={2} color={COLORS.NEUTRAL60}>
            {t('exchangeRate.exchange')}
          </Text>
        </View>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[
            styles.column,
            styles.list,
            state.isVisibleCalc && styles.aboveKeypad,
          ]}
        >
          {state.selectedExchangeCurrencies.map((target) => (
            <ExchangeRateItemMemo
              key={target.id}
              flag={target.flag}
              code={target.code}
              targetCurrencySymbol={getCurrencySymbol(target.code)}
              exchangeMoney={convert(amount, target.code)}
              exchangeOneUnit={`1 ${currency} = ${convert(1, target.code)} ${target.code}`}
              removeExchangeRateItem={state.removeExchangeRateCurrency(target)}
            />
          ))}
          <Touchable onPress={state.showAddCurrency} style={styles.add}>
            <Icon name="add" size={normalize(20)} color={COLORS.PRIMARY80} />
            <Text type="h6" color={COLORS.PRIMARY80}>
              {t('exchangeRate.addCurrency')}
            </Text>
          </Touchable>
        </ScrollView>
        {state.isVisibleCalc && (
          <Calculator
            value={state.value}
            onChange={state.handleInput}
            onDone={state.handleCalc}
            isDone={state.isDone}
            onHideCalc={state.onHideCalc}
          />
        )}
      </View>
    </HideKeyboard>
  )
}

/**
 * The input and the list share `column`, which keeps their edges in line. While the keypad is
 * open, `aboveKeypad` must come after `list` in the style array: its bottom padding takes the
 * place of the list's smaller one, so that the last row and the add button can be scrolled clear
 * of the keypad.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: SPACING.SPACING_16, backgroundColor: COLORS.NEUTRAL10 },
  column: {
    ...COLUMN.PAGE_AND_MARGINS,
    paddingHorizontal: SPACING.SPACING_16,
  },
  list: { gap: SPACING.SPACING_8, paddingVertical: SPACING.SPACING_8 },
  aboveKeypad: { paddingBottom: CALCULATOR_HEIGHT + SPACING.SPACING_8 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_8,
    minHeight: SPACING.SPACING_56,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL30,
  },
})

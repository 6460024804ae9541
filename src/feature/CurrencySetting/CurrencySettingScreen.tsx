/*
 * Connects the currency selector to the hook that holds the selection and the search text. The
 * selector gets two groups, the currencies in use and the others, and a press moves a code from
 * one group to the other. Nothing is saved until the button below calls the hook's apply function.
 */
import { StyleSheet, View } from 'react-native'
import { ActionBar } from '@/components/ActionBar/ActionBar'
import { Button } from '@/components/Button/Button'
import { COLORS, COLUMN } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { CurrencySelector } from '@/feature/shared/CurrencySelector/CurrencySelector'
import { useCurrency } from './useCurrency'

/** Lets the user select which currencies the transaction form offers. */
export function CurrencySettingScreen() {
  const { t } = useTranslate()
  const state = useCurrency()

  // Both groups come from the search result, so they show only matching codes, while applying
  // still saves the whole selection.
  return (
    <View style={styles.screen}>
      <View style={styles.page}>
        <CurrencySelector
          searchText={state.searchText}
          onSearch={state.setSearchText}
          chosen={{
            label: t('currency.currencyInUse'),
            codes: state.usingCurrencyList.map(({ code }) => code),
            onPress: state.removeCurrencyInUse,
          }}
          others={{
            label: t('currency.otherCurrencies'),
            codes: state.otherCurrencyList.map(({ code }) => code),
            onPress: state.addCurrencyInUse,
          }}
          defaultCode={state.defaultCode}
        />
      </View>
      <ActionBar>
        <Button label={t('currency.apply')} onPress={state.onApply} />
      </ActionBar>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  page: { ...COLUMN.PAGE_AND_MARGINS, flex: 1 },
})

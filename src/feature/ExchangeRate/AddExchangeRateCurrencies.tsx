/*
 * Offers a searchable choice of currencies in a panel, split into a selected and an unselected
 * list. The selection hook holds a draft, and pressing a row moves its code to the other list. The
 * caller receives the draft only through the footer button; the close button hides the panel
 * without handing anything over.
 */
import { useDeferredValue, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ExchangeRatePanelProps } from '@/components/BottomSheetProvider/featurePanels'
import { Header } from '@/components/BottomSheetProvider/Header'
import { FooterButton } from '@/components/FooterButton/FooterButton'
import { FOOTER_SHADOW } from '@/components/FooterButton/footerShadow'
import { COLORS } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { getCurrencyByCode } from '@/core/utils/getCurrencyByCode'
import { CurrencySelector } from '@/feature/shared/CurrencySelector/CurrencySelector'
import { useCurrencySelection } from '@/feature/shared/CurrencySelector/useCurrencySelection'
import { filterCurrencyCodes } from './filterCurrencyCodes'

/** Lets the user select the currencies that the exchange rate calculator shows. */
export function AddExchangeRateCurrencies({
  label,
  exchangeRateOptions: { selectedCurrencies, handleDoneSelectCurrencies },
  hide,
}: ExchangeRatePanelProps) {
  const { t } = useTranslate()
  // The draft works with codes alone. They are turned back into currency objects when the user
  // finishes.
  const { chosen, others, select, deselect } = useCurrencySelection(
    selectedCurrencies.map(({ code }) => code),
  )
  // The input field shows this text at once, while both lists follow the deferred copy below and
  // may lag briefly behind it.
  const [searchText, setSearchText] = useState('')
  // Defers filtering the lists, so that typing stays responsive.
  const deferredSearchText = useDeferredValue(searchText)

  // Returns the whole draft rather than the filtered rows, so EUR is kept even while a search for
  // "yen" hides it. If nothing is selected, the caller gets an empty array.
  const finish = () => {
    handleDoneSelectCurrencies(chosen.map(getCurrencyByCode))
    hide()
  }

  return (
    <View style={styles.panel}>
      <Header label={label} leftButton="close" onPressLeftButton={hide} />
      <CurrencySelector
        searchText={searchText}
        onSearch={setSearchText}
        chosen={{
          label: t('exchangeRate.recentCurrencies'),
          codes: filterCurrencyCodes(chosen, deferredSearchText),
          onPress: deselect,
        }}
        others={{
          label: t('exchangeRate.allCurrencies'),
          codes: filterCurrencyCodes(others, deferredSearchText),
          onPress: select,
        }}
      />
      <FooterButton
        labelRightButton={t('exchangeRate.done')}
        onPressRight={finish}
        style={FOOTER_SHADOW}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
})

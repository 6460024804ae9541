/*
 * Draws a searchable list of currencies as a radio group, with one button below it to save the
 * choice. The hook holds the search text and the selection and does the saving, while this
 * component turns the currencies found into rows. A press on a row goes back to the hook, which
 * changes the selected id and so the checked row.
 */
import { StyleSheet, View } from 'react-native'
import { ActionBar } from '@/components/ActionBar/ActionBar'
import { Button } from '@/components/Button/Button'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { Text } from '@/components/Text/Text'
import { COLORS, COLUMN, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { CurrencySearchList } from '@/feature/shared/CurrencySelector/CurrencySearchList'
import { useCurrency } from './useCurrency'

/** Lets the user select the main currency of a profile. All totals are shown in this currency. */
export function CurrencyScreen() {
  const { t } = useTranslate()
  const {
    searchText,
    setSearchText,
    currenciesData,
    selectedIdCurrency,
    onPressCurrencyItem,
    isSelectProfile,
    defaultCurrency,
    canContinue,
    onContinue,
  } = useCurrency()
  // Used only when the screen is not part of selecting a profile, where the label is "done". A
  // profile that already has a main currency applies a change, and one without continues.
  const saveLabel = defaultCurrency ? 'button.apply' : 'button.continue'

  // First and last refer to the search result, not to the full list. If a search leaves one row,
  // it is both.
  const rows = currenciesData.map(({ id, code }, index) => ({
    code,
    accessibilityRole: 'radio' as const,
    isFirst: index === 0,
    isLast: index === currenciesData.length - 1,
    isChecked: id === selectedIdCurrency,
    onPressCurrencyItem,
  }))

  return (
    <View style={styles.screen}>
      <View style={styles.page}>
        <CurrencySearchList
          searchText={searchText}
          onSearch={setSearchText}
          rows={rows}
          frame={(list) => (
            <>
              <Text type="label" color={COLORS.NEUTRAL60} style={styles.label}>
                {t('currency.allCurrencies')}
              </Text>
              <RadioGroup label={t('currency.title')} style={styles.list}>
                {list}
              </RadioGroup>
            </>
          )}
        />
      </View>
      <ActionBar>
        <Button
          type={canContinue ? 'default' : 'disabled'}
          label={t(isSelectProfile ? 'button.done' : saveLabel)}
          onPress={onContinue}
        />
      </ActionBar>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  page: {
    ...COLUMN.PAGE_AND_MARGINS,
    flex: 1,
    paddingTop: SPACING.SPACING_16,
    paddingHorizontal: SPACING.SPACING_16,
  },
  label: { marginBottom: SPACING.SPACING_8 },
  list: { flex: 1 },
})

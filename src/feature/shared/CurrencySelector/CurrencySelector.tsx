import { StyleSheet, View } from 'react-native'
import { SPACING } from '@/core/constants'
import { CurrencySearchList } from './CurrencySearchList'

interface CurrencyGroup {
  label: string
  codes: readonly string[]
  onPress: (code: string) => void
}

interface CurrencySelectorProps {
  searchText: string
  onSearch: (text: string) => void
  chosen: CurrencyGroup
  others: CurrencyGroup
  /** The profile's main currency, which the list marks. */
  defaultCode?: string
}

const toRows = ({ label, codes, onPress }: CurrencyGroup, { isChecked = false } = {}) =>
  codes.map((code, index) => ({
    code,
    label,
    isChecked,
    isFirst: index === 0,
    isLast: index === codes.length - 1,
    onPressCurrencyItem: onPress,
  }))

/**
 * A searchable list of currencies, with the selected ones at the top. Pressing a row selects or
 * deselects the currency.
 */
export function CurrencySelector({
  searchText,
  onSearch,
  chosen,
  others,
  defaultCode,
}: CurrencySelectorProps) {
  const rows = [...toRows(chosen, { isChecked: true }), ...toRows(others)]

  return (
    <View style={styles.box}>
      <CurrencySearchList
        searchText={searchText}
        onSearch={onSearch}
        rows={rows.map((row) => ({ ...row, isDefault: row.code === defaultCode }))}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    paddingTop: SPACING.SPACING_16,
    paddingHorizontal: SPACING.SPACING_16,
  },
})

import { useRef } from 'react'
import { FlatList, Keyboard, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { CurrencyItemMemo } from './CurrencyItemMemo'
import { SearchInputMemo } from './SearchInputMemo'

interface CurrencyGroup {
  label: string
  /** What the search has left of the group. */
  codes: readonly string[]
  onPress: (code: string) => void
}

interface CurrencyChoiceProps {
  searchText: string
  onSearch: (text: string) => void
  chosen: CurrencyGroup
  others: CurrencyGroup
  /** The main currency of the profile, where it matters. */
  defaultCode?: string
}

const toRows = ({ label, codes, onPress }: CurrencyGroup, isChecked: boolean) =>
  codes.map((code, index) => ({
    code,
    label,
    isChecked,
    isFirst: index === 0,
    isLast: index === codes.length - 1,
    onPressCurrencyItem: onPress,
  }))

/** All currencies below a search field, the chosen ones first: a press takes one to the other side. */
export function CurrencyChoice({
  searchText,
  onSearch,
  chosen,
  others,
  defaultCode,
}: CurrencyChoiceProps) {
  const { t } = useTranslate()
  const list = useRef<FlatList>(null)

  const search = (text: string) => {
    onSearch(text)
    // The matches stand at the top.
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }

  return (
    <View style={styles.box}>
      <SearchInputMemo searchText={searchText} searchInputChangeCallBack={search} />
      <FlatList
        ref={list}
        data={[...toRows(chosen, true), ...toRows(others, false)]}
        keyExtractor={({ code }) => code}
        renderItem={({ item }) => (
          <CurrencyItemMemo {...item} isDefault={item.code === defaultCode} />
        )}
        ListEmptyComponent={
          <Text type="body1" centered color={COLORS.NEUTRAL60}>
            {t('dashboard.noMatchingPins')}
          </Text>
        }
        initialNumToRender={20}
        maxToRenderPerBatch={30}
        windowSize={7}
        keyboardShouldPersistTaps="handled"
        // Not by "keyboardDismissMode": a browser takes every scrolling for a drag, also that of a search.
        onScrollBeginDrag={Keyboard.dismiss}
        showsVerticalScrollIndicator={false}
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

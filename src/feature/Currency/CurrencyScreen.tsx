import { useRef } from 'react'
import { FlatList, Keyboard, StyleSheet, View } from 'react-native'
import { ActionBar } from '@/components/ActionBar/ActionBar'
import { Button } from '@/components/Button/Button'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { Text } from '@/components/Text/Text'
import { COLORS, CONTAINER_SIZE, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { CurrencyItemMemo } from '@/feature/shared/CurrencyChoice/CurrencyItemMemo'
import { SearchInputMemo } from '@/feature/shared/CurrencyChoice/SearchInputMemo'
import { useCurrency } from './useCurrency'

/** The currency in which a profile counts: its totals, reports and jars. */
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
  const list = useRef<FlatList>(null)
  const saveLabel = defaultCurrency ? 'button.apply' : 'button.continue'

  const search = (text: string) => {
    setSearchText(text)
    // The best match stands at the top.
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }

  return (
    <View style={styles.screen}>
      <View style={styles.page}>
        <SearchInputMemo searchText={searchText} searchInputChangeCallBack={search} />
        <Text type="label" color={COLORS.NEUTRAL60} style={styles.label}>
          {t('currency.allCurrencies')}
        </Text>
        <RadioGroup label={t('currency.title')} style={styles.list}>
          <FlatList
            ref={list}
            data={currenciesData}
            extraData={selectedIdCurrency}
            keyExtractor={({ id }) => id}
            renderItem={({ item, index }) => (
              <CurrencyItemMemo
                code={item.code}
                accessibilityRole="radio"
                isFirst={index === 0}
                isLast={index === currenciesData.length - 1}
                isChecked={item.id === selectedIdCurrency}
                onPressCurrencyItem={onPressCurrencyItem}
              />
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
        </RadioGroup>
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
    flex: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: CONTAINER_SIZE.AUTHENTICATION_AREA_TABLET + 2 * SPACING.SPACING_16,
    paddingTop: SPACING.SPACING_16,
    paddingHorizontal: SPACING.SPACING_16,
  },
  label: { marginBottom: SPACING.SPACING_8 },
  list: { flex: 1 },
})

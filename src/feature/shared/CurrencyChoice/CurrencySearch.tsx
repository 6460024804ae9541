import { type ReactElement, useRef } from 'react'
import { FlatList, Keyboard } from 'react-native'
import { SpokenText } from '@/components/SpokenText/SpokenText'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { CurrencyItemMemo, type CurrencyItemProps } from './CurrencyItemMemo'
import { SearchInputMemo } from './SearchInputMemo'

interface CurrencySearchProps {
  searchText: string
  onSearch: (text: string) => void
  /** What the search has left. */
  rows: readonly CurrencyItemProps[]
  /** Puts the list itself, without the search field, into a frame. */
  frame?: (list: ReactElement) => ReactElement
}

/** Currencies below a search field. */
export function CurrencySearch({
  searchText,
  onSearch,
  rows,
  frame = (list) => list,
}: CurrencySearchProps) {
  const { t } = useTranslate()
  const list = useRef<FlatList>(null)
  const result = rows.length
    ? t('control.foundCurrencies', { number: rows.length })
    : t('dashboard.noMatchingPins')

  const search = (text: string) => {
    onSearch(text)
    // The best match stands at the top.
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }

  return (
    <>
      <SearchInputMemo searchText={searchText} searchInputChangeCallBack={search} />
      <SpokenText text={searchText.trim() && result} />
      {frame(
        <FlatList
          ref={list}
          data={rows}
          keyExtractor={({ code }) => code}
          renderItem={({ item }) => <CurrencyItemMemo {...item} />}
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
        />,
      )}
    </>
  )
}

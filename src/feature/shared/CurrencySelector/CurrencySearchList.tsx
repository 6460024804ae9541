import { type ReactElement, useRef } from 'react'
import { FlatList, Keyboard } from 'react-native'
import { ScreenReaderAnnouncement } from '@/components/ScreenReaderText/ScreenReaderAnnouncement'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { CurrencyItemMemo, type CurrencyItemProps } from './CurrencyItemMemo'
import { SearchInputMemo } from './SearchInputMemo'

interface CurrencySearchListProps {
  searchText: string
  onSearch: (text: string) => void
  rows: readonly CurrencyItemProps[]
  /** Renders a container around the list, but not around the search field. */
  frame?: (list: ReactElement) => ReactElement
}

/** A list of currencies with a search field. */
export function CurrencySearchList({
  searchText,
  onSearch,
  rows,
  frame = (list) => list,
}: CurrencySearchListProps) {
  const { t } = useTranslate()
  const listRef = useRef<FlatList>(null)
  const resultText = rows.length
    ? t('control.foundCurrencies', { number: rows.length })
    : t('dashboard.noMatchingPins')

  const search = (text: string) => {
    onSearch(text)
    // Scroll to the best match, which is the first one.
    listRef.current?.scrollToOffset({ offset: 0, animated: false })
  }

  return (
    <>
      <SearchInputMemo searchText={searchText} searchInputChangeCallBack={search} />
      <ScreenReaderAnnouncement text={searchText.trim() && resultText} />
      {frame(
        <FlatList
          ref={listRef}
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
          // Do not use `keyboardDismissMode`. In a browser, it also closes the keyboard when a
          // search scrolls the list.
          onScrollBeginDrag={Keyboard.dismiss}
          showsVerticalScrollIndicator={false}
        />,
      )}
    </>
  )
}

/*
 * Renders a controlled search field: each edit goes to the callback, and the field shows new text
 * only once the parent passes it back as searchText.
 */
import { memo } from 'react'
import { Input } from '@/components/Input/Input'
import { useTranslate } from '@/core/translation/useTranslate'

interface SearchInputProps {
  searchText: string
  searchInputChangeCallBack: (text: string) => void
}

export const SearchInputMemo = memo(function SearchInput({
  searchText,
  searchInputChangeCallBack,
}: SearchInputProps) {
  const { t } = useTranslate()

  // Clearing reports an empty string through the same callback as typing.
  return (
    <Input
      type="search"
      leftIcon="search"
      placeholder={t('currency.searchCurrency')}
      accessibilityLabel={t('currency.searchCurrency')}
      autoCorrect={false}
      returnKeyType="search"
      value={searchText}
      onChangeText={searchInputChangeCallBack}
      clearValue={() => searchInputChangeCallBack('')}
    />
  )
})

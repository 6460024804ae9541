import { Keyboard } from 'react-native'
import { BottomSheetProviderService } from '@/components/overlays/references'
import { TIME_OBJECT } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useAppSelector } from '@/core/store/hooks'
import { getGroupMembers, getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { deepEqual } from '@/core/utils/deepEqual'
import { useLeadingDebounce } from '@/core/utils/useLeadingDebounce'
import {
  openView,
  type ViewSources,
  writeFilter,
  writeSort,
} from '@/data/transaction/transactionFilter'
import { isSortChanged, isViewChanged } from '@/data/transaction/transactionView'
import { type FilterChip, listFilterChips, withoutChip } from './filterChips'
import { usePinControl } from './usePinControl'
import { useTransactionView } from './useTransactionView'

interface ListSources extends ViewSources {
  /** The pin that the screen shows, or "". */
  pinPageId?: string
  pinPageData?: PinnedPage | null
  isReport?: boolean
}

/**
 * What a list of transactions or a report shows, how it is narrowed down, sorted and searched, and what
 * its bar does with pins. A detail, which lists nothing, takes `usePinControl` alone.
 */
export function useToolBar({
  pinPageId = '',
  pinPageData,
  chatScreenParams,
  params,
  isReport = false,
}: ListSources) {
  const translation = useTranslate()
  const { t } = translation
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const startPeriod = TIME_OBJECT[isReport && !isGroup ? 'this-year' : 'all-the-time']
  const { view, changeView, nameOf } = useTransactionView(
    { pinPageData, chatScreenParams, params },
    startPeriod,
  )
  const filterTemp = listFilterChips(view, useAppSelector(getGroupMembers), translation)

  const currentFilters = writeFilter(view)
  const sort = writeSort(view.sortOptions)
  const pinned = openView({ pinPageData }, startPeriod, nameOf)
  const isChangingPin =
    pinPageId !== '' &&
    !deepEqual([currentFilters, sort], [writeFilter(pinned), writeSort(pinned.sortOptions)])

  const changeWithMotion: typeof changeView = (change) => {
    animateNextLayout()
    changeView(change)
  }

  const { searchWords: _, sortOptions, ...filterOptions } = view

  return {
    ...view,
    currentFilters,
    pinPageId,
    isChangingPin,
    isSortChange: isSortChanged(view),
    /** Something else than at first is shown, which is worth a pin. */
    isChangedOptions: isViewChanged(view, startPeriod),
    /** The chips under the bar. */
    filterTemp,
    badgeFilter: filterTemp.filter(({ type }) => type !== 'sort' && type !== 'sortGroup').length,

    onFilter() {
      Keyboard.dismiss()
      BottomSheetProviderService.show({
        type: 'filter',
        labelHeader: t('filter.filter'),
        leftIconName: 'close',
        rightIconName: 'restart',
        params: { ...filterOptions, isReport },
        onChangeOptions: (options) => changeWithMotion(() => options),
      })
    },
    onSort() {
      Keyboard.dismiss()
      BottomSheetProviderService.show({
        type: 'sort',
        labelHeader: t('sort.sort'),
        leftIconName: 'close',
        params: sortOptions,
        onChangeOptions: (options) => changeWithMotion(() => ({ sortOptions: options })),
      })
    },
    onChangeSearchWords: useLeadingDebounce((searchWords: string) =>
      changeView(() => ({ searchWords })),
    ),
    onRemoveFilterOptions: (chip: FilterChip) =>
      changeWithMotion((current) => withoutChip(current, chip)),

    ...usePinControl({ pinPageId, pinPageData, filters: currentFilters, sort }),
  }
}

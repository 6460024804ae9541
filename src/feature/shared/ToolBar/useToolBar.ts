/*
 * Combines the view state of a transaction list with everything its toolbar needs: chips, a badge
 * count, handlers for the sheets and the search, and the pin actions. `useTransactionView` owns
 * the state, and the rest is derived from it on each render. Handlers pass a change back through
 * `changeView`, which merges it into the current view. The same derived filters and sort decide
 * whether the pin is outdated and are handed to `usePinActions`, so what is compared is also what
 * gets pinned.
 */
import { Keyboard } from 'react-native'
import { BottomSheetProviderService } from '@/components/overlays/references'
import { TIME_OBJECT } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useAppSelector } from '@/core/store/hooks'
import { getNamedMembers, getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { deepEqual } from '@/core/utils/deepEqual'
import { useLeadingDebounce } from '@/core/utils/useLeadingDebounce'
import {
  createInitialTransactionView,
  toPinnedFilter,
  toPinnedSort,
  type ViewSources,
} from '@/data/transaction/transactionFilter'
import { isSortChanged, isViewChanged } from '@/data/transaction/transactionView'
import { createFilterChips, type FilterChip, removeFilterChip } from './filterChips'
import { usePinActions } from './usePinActions'
import { useTransactionView } from './useTransactionView'

interface ToolBarSources extends ViewSources {
  /** The id of the pin for this screen, or an empty string if it is not pinned. */
  pinPageId?: string
  pinPageData?: PinnedPage | null
  isReport?: boolean
}

/**
 * Manages the filters, the order, the search and the pin of a list of transactions or a report.
 * Screens without a list use `usePinActions` instead.
 */
export function useToolBar({
  pinPageId = '',
  pinPageData,
  chatScreenParams,
  params,
  isReport = false,
}: ToolBarSources) {
  const translation = useTranslate()
  const { t } = translation
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  // Only a report outside a group profile starts with this year. A group's report and every plain
  // list start with all the time. Without a selected profile, `isGroup` is false.
  const defaultPeriod = TIME_OBJECT[isReport && !isGroup ? 'this-year' : 'all-the-time']
  const { view, changeView, getMemberName } = useTransactionView(
    { pinPageData, chatScreenParams, params },
    defaultPeriod,
  )
  // Sort and grouping chips are listed here too, but `badgeFilter` leaves them out: a date range,
  // two tags and a sort order make four chips and a badge of 3.
  const filterTemp = createFilterChips(view, useAppSelector(getNamedMembers), translation)

  const currentFilters = toPinnedFilter(view)
  const sort = toPinnedSort(view.sortOptions)
  // The pin goes through the same conversion as the current view, so defaults are filled in on
  // both sides. Comparing with the raw `pinPageData` could report a change where only the form or
  // the order of the filters differs.
  const pinnedView = createInitialTransactionView({ pinPageData }, defaultPeriod, getMemberName)
  const isChangingPin =
    pinPageId !== '' &&
    !deepEqual(
      [currentFilters, sort],
      [toPinnedFilter(pinnedView), toPinnedSort(pinnedView.sortOptions)],
    )

  // The animation has to be requested before the state changes, because it applies to the next
  // layout.
  const changeViewWithAnimation: typeof changeView = (change) => {
    animateNextLayout()
    changeView(change)
  }

  // The filter sheet gets neither the search nor the order, since it edits only the remaining
  // options.
  const { searchWords: _, sortOptions, ...filterOptions } = view

  return {
    ...view,
    currentFilters,
    pinPageId,
    isChangingPin,
    isSortChange: isSortChanged(view),
    /**
     * Whether the user has changed the filters or the order. Without changes, there is nothing to
     * pin.
     */
    isChangedOptions: isViewChanged(view, defaultPeriod),
    /** The active filters and sort options, which are shown as chips below the toolbar. */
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
        // The options are merged into the view, so fields that the sheet does not return, such as
        // the search words, keep their value.
        onChangeOptions: (options) => changeViewWithAnimation(() => options),
      })
    },
    onSort() {
      Keyboard.dismiss()
      BottomSheetProviderService.show({
        type: 'sort',
        labelHeader: t('sort.sort'),
        leftIconName: 'close',
        params: sortOptions,
        onChangeOptions: (options) => changeViewWithAnimation(() => ({ sortOptions: options })),
      })
    },
    onChangeSearchWords: useLeadingDebounce((searchWords: string) =>
      changeView(() => ({ searchWords })),
    ),
    // Works on the current view instead of the rendered one, so removing two chips in quick
    // succession removes both.
    onRemoveFilterOptions: (chip: FilterChip) =>
      changeViewWithAnimation((current) => removeFilterChip(current, chip)),

    ...usePinActions({ pinPageId, pinPageData, filters: currentFilters, sort }),
  }
}

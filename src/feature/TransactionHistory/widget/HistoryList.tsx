/*
 * Draws the body of the history screen from the state of useTransactionHistory: a skeleton while
 * loading, then a failure with a retry, an empty message, or the sectioned list. The list gets its
 * row and header heights up front, so they must agree with what the card and SectionHeader really
 * draw. Rows arrive in two shapes and are converted one at a time, as they are rendered. On a
 * tablet, pressing a card selects it in the shared state instead of using the card's own default.
 */
import { StyleSheet } from 'react-native'
import { TabBarInsetView } from '@/components/BottomBar/TabBarInsetView'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { EmptyListMessage } from '@/components/SectionList/EmptyListMessage'
import { ListSkeleton } from '@/components/SectionList/ListSkeleton'
import { SectionFlashList } from '@/components/SectionList/SectionFlashList'
import { COLORS, DeviceScale } from '@/core/constants'
import type { TransactionRow, TransactionSection } from '@/core/types/transaction'
import { useNamesakes } from '@/core/utils/useNamesakes'
import { type StoredTransaction, toTransaction } from '@/data/transaction/storedTransaction'
import { getTransactionCardHeight } from '@/feature/shared/TransactionCard/cardHeight'
import { TransactionCard } from '@/feature/shared/TransactionCard/TransactionCard'
import { LIST_MARGIN } from '@/feature/TransactionHistory/listMargin'
import { getSectionKey } from '@/feature/TransactionHistory/mergeTransactionSections'
import type { TransactionHistoryState } from '@/feature/TransactionHistory/useTransactionHistory'
import { HEADER_HEIGHT, SectionHeader } from './SectionHeader'

/**
 * The two shapes are told apart by the modifiedAt key alone, so a TransactionRow must not gain a
 * key of that name, or convertRow would convert it a second time.
 */
type Row = TransactionRow | StoredTransaction

/** Converts each stored transaction only when its row is rendered. There may be thousands. */
const convertRow = (row: Row) => ('modifiedAt' in row ? toTransaction(row) : row)

/** Lists the transactions by day, week or month, or without sections when sorted by amount. */
export function HistoryList({ state }: { state: TransactionHistoryState }) {
  const { toolBar, history, searchWords, isGroup, isShowHistoryEdit, selectedTransactionId } = state
  const { sortOptions } = toolBar
  // This hook has to stay above the early returns, because React needs the same hooks in the same
  // order on each render.
  const { hasNamesakes } = useNamesakes()
  if (history.isLoading) return <ListSkeleton rows={8} />
  // A failure comes before the empty check: a failed load may also have no sections, and must not
  // be reported as an empty history.
  if (history.hasFailed || history.sections.length === 0) {
    return (
      <TabBarInsetView>
        {history.hasFailed ? (
          <LoadFailure onRetry={history.reload} />
        ) : (
          <EmptyListMessage searchWords={searchWords} />
        )}
      </TabBarInsetView>
    )
  }

  const personalKind = isShowHistoryEdit ? 'FAMILY' : 'PERSONAL'
  // Without grouping there is no heading to make room for, so its height is 0. The row height
  // depends on the kind of card and on whether namesakes exist, so both must match the card chosen
  // in renderItem.
  const sizes = {
    header: sortOptions.groupBy === null ? 0 : HEADER_HEIGHT,
    row: getTransactionCardHeight(isGroup ? 'GROUP' : personalKind, hasNamesakes),
  }
  // The view is a string, so equal filters and sort options compare as equal even when their
  // objects are new on each render.
  return (
    <SectionFlashList<TransactionSection<Row>, Row>
      sections={history.sections}
      getRows={({ transactions }) => transactions}
      getKey={({ groupId }) => getSectionKey(groupId)}
      sizes={sizes}
      view={JSON.stringify([toolBar.currentFilters, sortOptions])}
      loadmore={history.isFetchingNextPage}
      onRetryMore={history.onRetryMore}
      onRefresh={history.handleRefresh}
      onEndReached={history.onEndReached}
      renderHeader={({ groupId }) => <SectionHeader groupId={groupId} />}
      renderItem={(row, index) => {
        const transaction = convertRow(row)
        const isSelected = transaction._id === selectedTransactionId
        // Rows alternate by index: 0 and 2 get the even style, 1 and 3 the odd one. A selected row
        // replaces its stripe, so each of the three styles has to carry the left margin itself.
        const rowStyle = index % 2 === 0 ? styles.evenStyle : styles.oddStyle
        const card = {
          transaction,
          searchWords,
          isSorting: toolBar.isSortChange,
          style: isSelected ? styles.selected : rowStyle,
          onPress: isTablet ? state.selectTransaction : undefined,
        }
        return isGroup ? (
          <TransactionCard.Group key={transaction._id} {...card} />
        ) : (
          <TransactionCard.Personal
            key={transaction._id}
            {...card}
            isShowHistoryEdit={isShowHistoryEdit}
          />
        )
      }}
    />
  )
}

/**
 * Read once when the module loads, and used only during rendering, so it may stand below the
 * component.
 */
const isTablet = DeviceScale.isTablet()

const row = { paddingLeft: LIST_MARGIN }

const styles = StyleSheet.create({
  evenStyle: { ...row, backgroundColor: COLORS.NEUTRAL0 },
  oddStyle: { ...row, backgroundColor: COLORS.NEUTRAL10 },
  selected: { ...row, backgroundColor: COLORS.PRIMARY10 },
})

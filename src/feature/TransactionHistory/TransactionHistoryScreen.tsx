/*
 * Builds the history screen from a single state hook, whose result feeds the tool bar, the totals,
 * the search announcement and the list. The same list element serves both layouts: alone on a
 * phone, or as the left pane on a tablet. There the selected id decides whether the right pane
 * shows a transaction or an empty state.
 */
import { useBottomTabBarHeight } from '@react-navigation/bottom-tabs'
import { StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { COLORS, DeviceScale, normalize } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { ToolBar } from '@/feature/shared/ToolBar/ToolBar'
import { TransactionDetail } from '@/feature/TransactionDetail/TransactionDetail'
import { SearchAnnouncement } from '@/feature/TransactionHistory/widget/SearchAnnouncement'
import { DETAIL_ID } from './detailId'
import { LIST_MARGIN } from './listMargin'
import { onShowReportDetail } from './openReport'
import { useTransactionHistory } from './useTransactionHistory'
import { EmptyState } from './widget/EmptyState'
import { HistoryList } from './widget/HistoryList'
import { OverviewTotal } from './widget/OverviewTotal'

/**
 * Lists a profile's transactions with search, filters and sorting. On a tablet, the selected
 * transaction is shown beside the list.
 */
export function TransactionHistoryScreen() {
  const { t } = useTranslate()
  const state = useTransactionHistory()
  const { toolBar, history, selectedTransactionId } = state
  // An empty id means that nothing is pinned. With changed options and no pin, the tool bar gets
  // available true, hasPinned false and hasPin true. With neither, hasPin is false too.
  const isPinned = toolBar.pinPageId !== ''
  // Read here, outside the provider below, so that the detail pane can inherit these values. Only
  // the bottom inset is replaced there: with a bottom inset of 20 and a tab bar of 70, the pane's
  // content reads 70, and the other three sides stay as they are.
  const insets = useSafeAreaInsets()
  const tabBarHeight = useBottomTabBarHeight()

  // The totals disappear if loading failed, but the announcement and the list are still rendered
  // and receive the whole state.
  const list = (
    <>
      <ToolBar
        isSearch
        isFilter
        isSort
        isShowLeftIcon={false}
        label={t('bottomTab.history')}
        pinStatus={{
          available: !isPinned,
          hasPinned: isPinned,
          isChanging: toolBar.isChangingPin,
          hasPin: toolBar.isChangedOptions || isPinned,
        }}
        badgeFilter={toolBar.badgeFilter}
        isSortChange={toolBar.isSortChange}
        filterOptions={toolBar.filterTemp}
        searchWords={toolBar.searchWords}
        onPressFilter={toolBar.onFilter}
        onPressSort={toolBar.onSort}
        onPressPin={() => toolBar.navigateToPinPage()}
        onPressChangePin={toolBar.onPressChangePin}
        onUnPin={toolBar.onPressUnPin}
        onPressRemoveFilter={toolBar.onRemoveFilterOptions}
        onChangeWords={toolBar.onChangeSearchWords}
        style={styles.bar}
      />
      {state.hasTotals && !history.hasFailed && (
        <OverviewTotal
          totals={history.totals}
          isGroup={state.isGroup}
          groupReportType={state.groupReportType}
          onShowReportDetail={(kind) => onShowReportDetail(kind, toolBar)}
        />
      )}
      <SearchAnnouncement state={state} />
      <HistoryList state={state} />
    </>
  )

  // Stays below the hooks, which must run in the same order on each render.
  if (!DeviceScale.isTablet()) return <SafeAreaViewProvider>{list}</SafeAreaViewProvider>
  // The detail's View keeps its id whether or not a transaction is selected. In a browser, the
  // focus helper finds the pane by this id and then looks for an h2 inside it.
  return (
    <SafeAreaViewProvider>
      <View style={styles.panes}>
        <View style={styles.list}>{list}</View>
        <SafeAreaInsetsContext value={{ ...insets, bottom: tabBarHeight }}>
          <View id={DETAIL_ID} style={styles.detail}>
            {selectedTransactionId ? (
              <TransactionDetail transactionId={selectedTransactionId} />
            ) : (
              <EmptyState />
            )}
          </View>
        </SafeAreaInsetsContext>
      </View>
    </SafeAreaViewProvider>
  )
}

const TRANSACTION_HISTORY_WIDTH = normalize(420)

/**
 * The detail takes whatever width the list leaves. If the list's width comes to 420, a pane area
 * 600 wide caps it at 360 and leaves 240, and from 700 on the list has its full 420.
 */
const styles = StyleSheet.create({
  bar: { paddingLeft: LIST_MARGIN },
  panes: { flex: 1, flexDirection: 'row' },
  list: {
    width: TRANSACTION_HISTORY_WIDTH,
    // Leaves enough room for the detail in a small or zoomed window.
    maxWidth: '60%',
    borderRightWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
  detail: { flex: 1 },
})

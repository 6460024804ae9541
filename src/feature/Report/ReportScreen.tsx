/*
 * Places the tool bar above the report and chooses what fills the page: a failure message, a
 * placeholder or the figures. One call to useReport supplies both parts, so the filters in the bar
 * and the figures below share the same state. While a new report is loading, the previous figures
 * can stay visible but dimmed.
 */
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { TabBarInsetView } from '@/components/BottomBar/TabBarInsetView'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { COLORS, CONTAINER_SIZE, DeviceScale } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { ReportSkeleton } from '@/feature/Report/widget/ReportSkeleton'
import { ToolBar } from '@/feature/shared/ToolBar/ToolBar'
import { type ReportState, useReport } from './useReport'
import { GroupTotals } from './widget/GroupTotals'
import { Overview } from './widget/Overview'

/** Shows a profile's totals and charts, and links each figure to its transactions. */
export function ReportScreen() {
  const { t } = useTranslate()
  const report = useReport()
  const { toolBar } = report
  // Pinning is offered while no page is pinned. Once one is, the tool bar receives hasPinned
  // instead, along with whether the options have changed.
  const isPinned = toolBar.pinPageId !== ''

  return (
    <SafeAreaViewProvider>
      <ToolBar
        isFilter
        isShowLeftIcon={false}
        label={t('report.label')}
        pinStatus={{
          available: !isPinned,
          hasPinned: isPinned,
          isChanging: toolBar.isChangingPin,
          hasPin: toolBar.isChangedOptions,
        }}
        badgeFilter={toolBar.badgeFilter}
        filterOptions={toolBar.filterTemp}
        onPressFilter={toolBar.onFilter}
        onPressPin={() => toolBar.navigateToPinPage()}
        onPressChangePin={toolBar.onPressChangePin}
        onUnPin={toolBar.onPressUnPin}
        onPressRemoveFilter={toolBar.onRemoveFilterOptions}
        style={DeviceScale.isTablet() && styles.indented}
      />
      <View style={styles.page}>
        <ReportContent report={report} />
      </View>
    </SafeAreaViewProvider>
  )
}

/**
 * The order of the checks matters. A failure comes first because the previous report may still be
 * held when the request for new filters fails, and hasReport would then be true.
 */
function ReportContent({ report }: { report: ReportState }) {
  const { isGroup, hasReport, isLoading, hasFailed } = report
  if (hasFailed) {
    return (
      <TabBarInsetView>
        <LoadFailure onRetry={report.retry} />
      </TabBarInsetView>
    )
  }
  // On a phone, a filter change hides or collapses some totals of a group. Show a placeholder while
  // the new totals are loading.
  if (isGroup && (!hasReport || (isLoading && !DeviceScale.isTablet()))) {
    return <Skeleton.TutorialItem />
  }
  // Groups without a report have already returned above, so this placeholder is for other
  // profiles.
  if (!hasReport) return <ReportSkeleton />
  // The loading style comes last so that its opacity of 0.5 replaces the 1 in fadeStyle. The key
  // on GroupTotals remounts it when another total is requested, which discards the state it held
  // for the previous one.
  return (
    <Animated.View
      aria-busy={isLoading}
      style={[styles.figures, fadeStyle, isLoading && loadingStyle]}
    >
      {isGroup ? (
        <GroupTotals key={report.requestedTotal} report={report} />
      ) : (
        <Overview report={report} />
      )}
    </Animated.View>
  )
}

/**
 * Both directions take 200 ms, but only dimming is delayed. If the response arrives after 150 ms,
 * the loading style is removed before the fade begins and the figures never dim.
 */
const fadeStyle = { opacity: 1, transitionProperty: 'opacity', transitionDuration: 200 } as const
/** Fades the old report with a delay, to avoid flickering when the response is quick. */
const loadingStyle = { opacity: 0.5, transitionDelay: 200 } as const

/**
 * The page and the figures both use flex so that the content fills the height left by the tool
 * bar.
 */
const styles = StyleSheet.create({
  indented: { paddingHorizontal: CONTAINER_SIZE.DASH_BOARD_PADDING },
  page: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  figures: { flex: 1 },
})

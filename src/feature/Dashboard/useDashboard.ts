/*
 * Gathers what home displays into one object: the all-time overview, the quick pins and the cards
 * of the chosen period. The type of the selected profile decides whether the totals and cards are
 * those of a group. Both the overview and the cards get a handler that opens the matching report,
 * each bound to its own period.
 */
import { ModalProviderService } from '@/components/overlays/references'
import { COLORS, type PeriodKey, TIME_OBJECT } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import { useRefreshDashboard } from '@/data/dashboard/useRefreshDashboard'
import { useHomeQuickPins } from '@/feature/QuickPins/useHomeQuickPins'
import { goToGroupReport, onShowReportDetail } from '@/feature/TransactionHistory/openReport'
import { useAllTimeTotals } from './useAllTimeTotals'
import { type StoryKind, useMoneyStoryCards } from './useMoneyStoryCards'

/** Provides the data and actions of the home screen for the selected profile. */
export function useDashboard() {
  const { t } = useTranslate()
  const profile = useAppSelector(getSelectedAccountProfile)
  // Without a selected profile this is false, and the profileId below is undefined.
  const isGroup = profile?.profileType === 'GROUP'
  useRefreshDashboard()

  const overview = useAllTimeTotals(isGroup)
  const quickPins = useHomeQuickPins()
  const { timeRange, onChangeTimeRange, reportByRange } = useMoneyStoryCards(isGroup)

  // Takes the period first and returns the handler for a kind. The period matters to expenses and
  // income; group reports open without it. Its dates are looked up at the press, not at render.
  const showReport = (period: PeriodKey) => (kind: StoryKind) => {
    if (kind === 'DEBT') goToGroupReport('TOTAL_DEBT')
    else if (kind === 'RECEIVABLE') goToGroupReport('TOTAL_RECEIVABLE')
    else onShowReportDetail(kind, { dateRange: TIME_OBJECT[period], tags: [] })
  }

  return {
    profileId: profile?._id,
    quickPins,
    overview: {
      ...overview,
      isGroup,
      onShowReportDetail: showReport('all-the-time'),
      onPressTotalBudgetInfo: () =>
        ModalProviderService.show({
          title: t('report.whatTotalBudget'),
          iconName: 'info',
          iconProps: { color: COLORS.INFO50 },
          isTotalBudgetDesc: true,
          labelButtonYes: t('button.gotIt'),
        }),
    },
    moneyStory: {
      timeRange,
      onChangeTimeRange,
      reportByRange,
      onShowReportDetail: showReport(timeRange),
    },
  }
}

/**
 * Derived from the hook, so a change to the returned object reaches the layouts as type errors.
 */
export type DashboardState = ReturnType<typeof useDashboard>

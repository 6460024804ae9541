/*
 * Renders one report card from a single data object: label, period, total, chart, chips for the
 * rows and a link to the details. The flags and rows choose between placeholders, a failure
 * message, a text for an empty report and the chips. The chart gets the same object and makes its
 * own choice from it. No state is held here, and a press on the link hands the card's key to the
 * parent.
 */
import { StyleSheet, View } from 'react-native'
import { AnimatedCounter } from '@/components/AnimatedCounter/AnimatedCounter'
import { AmountSkeleton } from '@/components/Skeleton/AmountSkeleton'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Text } from '@/components/Text/Text'
import { presets } from '@/components/Text/textStyles'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { getColorByType } from '@/core/utils/category'
import type { MoneyStoryCardData, StoryKind } from '@/feature/Dashboard/useMoneyStoryCards'
import { MoneyStoryChart } from './MoneyStoryChart'
import { MoneyStoryChip } from './MoneyStoryChip'
import { SectionLoadFailure } from './SectionLoadFailure'

interface MoneyStoryCardProps {
  card: MoneyStoryCardData
  /**
   * Gets the card's `key`, which tells the parent whose details to open.
   */
  onShowReportDetail: (kind: StoryKind) => void
}

/**
 * Each part has its own condition instead of one early return, so the label and period stay in
 * place in every state. The chips depend only on the rows and the link only on the total, not on
 * `loading` or `hasFailed`.
 */
export function MoneyStoryCard({ card, onShowReportDetail }: MoneyStoryCardProps) {
  const { t } = useTranslate()
  // `timeRange` is shown as it stands here, whereas the prop of the same name in `MoneyStory` is a
  // period key that `RangeButtons` translates.
  const { key, label, timeRange, days, total, report, loading, hasFailed } = card
  // Decides only the wording of an empty card: without rows, a group reads as settled, anything
  // else as having nothing yet. `MoneyStoryChart` repeats this test, so a new group kind has to be
  // added in both.
  const isGroup = key === 'DEBT' || key === 'RECEIVABLE'

  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.texts}>
          <Text type="h5">{label}</Text>
          {/* Two texts, so that the dates move to the next line together if they fit there. */}
          <View style={styles.period}>
            <Text type="body3" color={COLORS.NEUTRAL50}>
              {timeRange}
            </Text>
            <Text type="body3" color={COLORS.NEUTRAL50}>
              {days}
            </Text>
          </View>
          {loading && <AmountSkeleton height={presets.h3.lineHeight} />}
          {!loading && !hasFailed && <AnimatedCounter number={total} color={getColorByType(key)} />}
        </View>
        <MoneyStoryChart card={card} />
      </View>
      {loading && <Skeleton.Categories />}
      {hasFailed && <SectionLoadFailure />}
      {!loading && !hasFailed && report.length === 0 && (
        <Text type="body3" color={COLORS.NEUTRAL60}>
          {t(isGroup ? 'dashboard.settled' : 'dashboard.nothingYet')}
        </Text>
      )}
      {report.length > 0 && (
        <View style={styles.chips}>
          {report.map((row) => (
            <MoneyStoryChip
              key={'category' in row ? row.category : row.userProfile._id}
              row={row}
            />
          ))}
        </View>
      )}
      {total > 0 && (
        <Touchable
          accessibilityLabel={`${t('dashboard.viewDetails')}: ${label}`}
          hitSlop={SPACING.SPACING_10}
          onPress={() => onShowReportDetail(key)}
          style={styles.link}
        >
          <Text type="h6" color={COLORS.PRIMARY80}>
            {t('dashboard.viewDetails')}
          </Text>
        </Touchable>
      )}
    </View>
  )
}

/**
 * `texts` takes the width that the chart leaves. For a group with rows the chart draws nothing, so
 * the texts get the whole line.
 */
const styles = StyleSheet.create({
  card: {
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_16,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_12 },
  texts: { flex: 1, gap: SPACING.SPACING_4 },
  period: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACING.SPACING_4 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.SPACING_8 },
  link: { alignSelf: 'center' },
})

import { Image, StyleSheet, View } from 'react-native'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { DeviceScale, RESOURCES, SCREEN_WIDTH } from '@/core/constants'
import type { StoryCard } from '@/feature/Dashboard/useMoneyStory'
import { Chart } from '@/feature/shared/Chart/Chart'

/** Beside a card's total: the shares of its categories. Where there is nothing to show, somebody waits for it. */
export function StoryPicture({ card: { key, report, loading, hasFailed } }: { card: StoryCard }) {
  const isGroup = key === 'DEBT' || key === 'RECEIVABLE'
  const isEmpty = report.length === 0

  if (hasFailed) return null
  if (isGroup) {
    return (
      isEmpty &&
      !loading && (
        <Image source={RESOURCES.ICON.GROUP} resizeMode="contain" style={styles.friends} />
      )
    )
  }
  if (loading) return <Skeleton.Circle width={RING} />
  return (
    <View>
      <Chart.PieChartDashboard
        size={RING}
        graphicData={report.filter((row) => 'category' in row)}
      />
      {isEmpty && (
        <Image source={RESOURCES.ICON.FINANCE} resizeMode="contain" style={styles.taviRo} />
      )}
    </View>
  )
}

/** The period has to find room beside it, also in the narrow columns of an upright tablet. */
const RING = (SCREEN_WIDTH * (DeviceScale.isTablet() ? 13.5 : 30)) / 100

const styles = StyleSheet.create({
  friends: { width: RING, height: RING * 0.7 },
  // In the hole of the ring.
  taviRo: { position: 'absolute', top: '32%', left: '32%', width: '36%', height: '36%' },
})

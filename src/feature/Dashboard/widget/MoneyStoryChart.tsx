import { Image, StyleSheet, View } from 'react-native'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { DeviceScale, RESOURCES, SCREEN_WIDTH } from '@/core/constants'
import type { MoneyStoryCardData } from '@/feature/Dashboard/useMoneyStoryCards'
import { Chart } from '@/feature/shared/Chart/Chart'

/** Shows a pie chart of the categories, or a picture if nobody in a group owes anything. */
export function MoneyStoryChart({
  card: { key, report, loading, hasFailed },
}: {
  card: MoneyStoryCardData
}) {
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
  if (loading) return <Skeleton.Circle width={RING_SIZE} />
  return (
    <View>
      <Chart.PieChartDashboard
        size={RING_SIZE}
        graphicData={report.filter((row) => 'category' in row)}
      />
      {isEmpty && (
        <Image source={RESOURCES.ICON.FINANCE} resizeMode="contain" style={styles.taviRo} />
      )}
    </View>
  )
}

/** Small enough for the period's label beside it, even on a tablet in portrait mode. */
const RING_SIZE = (SCREEN_WIDTH * (DeviceScale.isTablet() ? 13.5 : 30)) / 100

const styles = StyleSheet.create({
  friends: { width: RING_SIZE, height: RING_SIZE * 0.7 },
  // Centred in the hole of the ring.
  taviRo: { position: 'absolute', top: '32%', left: '32%', width: '36%', height: '36%' },
})

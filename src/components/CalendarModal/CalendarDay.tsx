import type { Dayjs } from 'dayjs'
import { type DimensionValue, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { DAY_HEIGHT } from './calendarSize'

interface CalendarDayProps {
  day: Dayjs
  isToday: boolean
  /** Whether the day is in the previous or next month. */
  isOutside: boolean
  /** Whether the day is the start or end date that the user is changing. */
  isChosen: boolean
  isStart: boolean
  isEnd: boolean
  /** Also true for the first and the last day of the period. */
  isInRange: boolean
  onPress: () => void
}

export function CalendarDay({
  day,
  isToday,
  isOutside,
  isChosen,
  isStart,
  isEnd,
  isInRange,
  onPress,
}: CalendarDayProps) {
  const { dateFormatter } = useTranslate()
  const isMarked = isStart || isEnd

  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={dateFormatter(day, 'long-date')}
      accessibilityState={{ checked: isChosen }}
      onPress={onPress}
      style={styles.cell}
    >
      {isInRange && (
        <View style={[styles.band, { left: getBandInset(isStart), right: getBandInset(isEnd) }]} />
      )}
      <View style={[styles.disc, isMarked && styles.marked]}>
        <Text
          type={isMarked || isToday ? 'h5' : 'body2'}
          gray={isOutside}
          color={isToday && !isMarked ? COLORS.ACCENT4 : undefined}
        >
          {day.date()}
        </Text>
      </View>
    </Touchable>
  )
}

/**
 * The coloured band behind a period starts in the middle of its first day and ends in the middle of its last
 * day.
 */
const getBandInset = (isEdge: boolean): DimensionValue => (isEdge ? '50%' : 0)

const DISC = SPACING.SPACING_32 + SPACING.SPACING_4

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', height: DAY_HEIGHT },
  band: { position: 'absolute', height: DISC, backgroundColor: COLORS.PRIMARY10 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
  },
  marked: { backgroundColor: COLORS.PRIMARY50 },
})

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
  /** It belongs to the month before or after the one shown. */
  isOutside: boolean
  /** It is the date of the active field. */
  isChosen: boolean
  isStart: boolean
  isEnd: boolean
  /** It lies in the period, ends included. */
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
      {isInRange && <View style={[styles.band, { left: from(isStart), right: from(isEnd) }]} />}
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

/** The band of the period begins and ends in the middle of its first and last day. */
const from = (isEdge: boolean): DimensionValue => (isEdge ? '50%' : 0)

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

/*
 * Shows one month as a grid of days and marks the selected period in it. The dates belong to the
 * parent, and only the visible month is state here: the arrows move it freely, and a new
 * `currentDate` moves it to the month of that date. Each render compares every day with today, the
 * period and `currentDate`, and passes the results to `CalendarDay` as flags. A pressed day goes
 * to `onDayPress`, and the marks change when the parent passes new dates.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ButtonIcon } from '@/components/ButtonIcon/ButtonIcon'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { type Language, toSupportedLanguage } from '@/core/constants/languages'
import { useTranslate } from '@/core/translation/useTranslate'
import { dayjs } from '@/core/utils/dayjs'
import { CalendarDay } from './CalendarDay'
import { DAY_HEIGHT, MONTH_VIEW_HEIGHT, WEEKDAYS_HEIGHT } from './calendarSize'
import { getCalendarWeeks } from './getCalendarWeeks'
import { MonthTitleButton } from './MonthTitleButton'

interface CalendarCustomProps {
  /**
   * Either date can be an empty string, which means that it is not selected yet.
   */
  startDate: string
  endDate: string
  /** The start or end date that the user is changing, or an empty string. The calendar opens at its month. */
  currentDate: string
  /**
   * Also called for the days of the previous and next month that fill up the first and last week.
   */
  onDayPress: (date: Date) => void
  onChangeTypeCalendar: () => void
}

/**
 * One letter per column, starting with Monday. Each string needs exactly seven characters, or the
 * letters no longer line up with the days.
 */
const DAY_LETTERS: Record<Language, string> = { en: 'MTWTFSS', vi: 'HBTNSBC' }

/** A calendar month that highlights the selected period. Weeks start on Monday. */
export function CalendarCustom({
  startDate,
  endDate,
  currentDate,
  onDayPress,
  onChangeTypeCalendar,
}: CalendarCustomProps) {
  const { i18n, dateFormatter } = useTranslate()
  // Remembers the last `currentDate`, so that a render can tell a new date from a month that the
  // user reached with the arrows.
  const [previousDate, setPreviousDate] = useState(currentDate)
  // An empty date becomes undefined, which `dayjs` reads as now, so the calendar opens at this
  // month. An empty string would give an invalid date.
  const [month, setMonth] = useState(() => dayjs(currentDate || undefined).startOf('month'))
  if (currentDate !== previousDate) {
    // Setting state during rendering makes React render again at once, before the old month is
    // shown. This line makes the condition false the next time; without it the component would
    // render endlessly.
    setPreviousDate(currentDate)
    // If the date changes from 30 March to 2 April, April appears. If it becomes empty, the
    // visible month stays.
    if (currentDate) setMonth(dayjs(currentDate).startOf('month'))
  }

  const today = dayjs()
  // `start` and `end` are empty strings or dates. The `|| null` in the grid matters:
  // `isSame(null)` is false, but `isSame(undefined)` compares with now and would mark today.
  // `isInRange` includes both ends and stays false until both dates exist.
  const start = startDate && dayjs(startDate)
  const end = endDate && dayjs(endDate)

  return (
    <View style={styles.view}>
      <View style={styles.heading}>
        <ButtonIcon
          name="chevron_left"
          size={SPACING.SPACING_16}
          debounceTime={0}
          onPress={() => setMonth(month.subtract(1, 'month'))}
          style={styles.arrow}
        />
        <MonthTitleButton month={month} icon="chevron_down" onPress={onChangeTypeCalendar} />
        <ButtonIcon
          name="chevron_right"
          size={SPACING.SPACING_16}
          debounceTime={0}
          onPress={() => setMonth(month.add(1, 'month'))}
          style={styles.arrow}
        />
      </View>
      <View aria-hidden style={styles.letters}>
        {[...DAY_LETTERS[toSupportedLanguage(i18n.language)]].map((letter, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: letters repeat, and their order never changes
          <Text key={index} type="subhead" centered color={COLORS.NEUTRAL50} style={styles.letter}>
            {letter}
          </Text>
        ))}
      </View>
      <RadioGroup isSelectedOnlyByPress columns={7} label={dateFormatter(month, 'month')}>
        {getCalendarWeeks(month).map((week) => (
          <View key={week[0]?.valueOf()} style={styles.week}>
            {week.map((day) => (
              <CalendarDay
                key={day.valueOf()}
                day={day}
                isToday={day.isSame(today, 'day')}
                isOutside={!day.isSame(month, 'month')}
                isChosen={day.isSame(currentDate || null, 'day')}
                isStart={day.isSame(start || null, 'day')}
                isEnd={day.isSame(end || null, 'day')}
                isInRange={start && end ? day >= start && day <= end : false}
                onPress={() => onDayPress(day.toDate())}
              />
            ))}
          </View>
        ))}
      </RadioGroup>
    </View>
  )
}

/**
 * The fixed height keeps the dialog from changing size between months with different numbers of
 * weeks. The letters use `flex: 1` like the day cells, so the columns align.
 */
const styles = StyleSheet.create({
  view: { height: MONTH_VIEW_HEIGHT },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  arrow: { width: SPACING.SPACING_40, height: SPACING.SPACING_40 },
  letters: { flexDirection: 'row', alignItems: 'center', height: WEEKDAYS_HEIGHT },
  letter: { flex: 1 },
  week: { flexDirection: 'row', height: DAY_HEIGHT },
})

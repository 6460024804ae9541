/*
 * Turns one date into three wheel positions and turns each wheel movement back into a full date.
 * It keeps no state: the parent must pass the new date back in, and the days are then rebuilt to
 * suit the new month.
 */
import { useTranslate } from '@/core/translation/useTranslate'
import { dayjs } from '@/core/utils/dayjs'
import { Wheel } from './Wheel'
import { WheelRow } from './WheelRow'

interface DateWheelProps {
  date: Date
  onChange: (date: Date) => void
}

const FIRST_YEAR = 1970
/**
 * The last year is 1970 + 130 = 2100.
 */
const years = Array.from({ length: 131 }, (_, index) => FIRST_YEAR + index).map((year) => ({
  value: year,
  label: `${year}`,
}))

/** Lets the user select a date on three wheels: day, month and year. */
export function DateWheel({ date, onChange }: DateWheelProps) {
  const { t, dateFormatter } = useTranslate()
  const selectedDate = dayjs(date)
  // The length follows the selected month and year, so February 2024 has 29 rows and February 2023
  // has 28.
  const days = Array.from({ length: selectedDate.daysInMonth() }, (_, index) => ({
    value: index + 1,
    label: `${index + 1}`,
  }))
  // Months count from 0, as in `Date` and dayjs. The year 2000 serves only to build a date for the
  // name.
  const months = Array.from({ length: 12 }, (_, month) => ({
    value: month,
    label: dateFormatter(new Date(2000, month), 'month-name'),
  }))
  // Changes one unit and keeps the others, including the time of day.
  const changeDate = (unit: 'date' | 'month' | 'year') => (value: number) =>
    // If the month has only 30 days, `set` changes the 31st to the 30th.
    onChange(selectedDate.set(unit, value).toDate())

  return (
    <WheelRow>
      <Wheel
        accessibilityLabel={t('control.day')}
        items={days}
        value={selectedDate.date()}
        onChange={changeDate('date')}
      />
      <Wheel
        flex={2}
        accessibilityLabel={t('control.month')}
        items={months}
        value={selectedDate.month()}
        onChange={changeDate('month')}
      />
      <Wheel
        accessibilityLabel={t('control.year')}
        items={years}
        value={selectedDate.year()}
        onChange={changeDate('year')}
      />
    </WheelRow>
  )
}

import { useTranslate } from '@/core/translation/useTranslate'
import { dayjs } from '@/core/utils/dayjs'
import { Wheel } from './Wheel'
import { WheelRow } from './WheelRow'

interface DateWheelProps {
  date: Date
  onChange: (date: Date) => void
}

const FIRST_YEAR = 1970
const years = Array.from({ length: 131 }, (_, index) => FIRST_YEAR + index).map((year) => ({
  value: year,
  label: `${year}`,
}))

/** Day, month and year, in the order in which dates are written in both languages. */
export function DateWheel({ date, onChange }: DateWheelProps) {
  const { t, dateFormatter } = useTranslate()
  const shown = dayjs(date)
  const days = Array.from({ length: shown.daysInMonth() }, (_, index) => ({
    value: index + 1,
    label: `${index + 1}`,
  }))
  const months = Array.from({ length: 12 }, (_, month) => ({
    value: month,
    label: dateFormatter(new Date(2000, month), 'month-name'),
  }))
  const turn = (unit: 'date' | 'month' | 'year') => (value: number) =>
    // The 31st becomes the last day of a month that is shorter.
    onChange(shown.set(unit, value).toDate())

  return (
    <WheelRow>
      <Wheel
        accessibilityLabel={t('control.day')}
        items={days}
        value={shown.date()}
        onChange={turn('date')}
      />
      <Wheel
        flex={2}
        accessibilityLabel={t('control.month')}
        items={months}
        value={shown.month()}
        onChange={turn('month')}
      />
      <Wheel
        accessibilityLabel={t('control.year')}
        items={years}
        value={shown.year()}
        onChange={turn('year')}
      />
    </WheelRow>
  )
}

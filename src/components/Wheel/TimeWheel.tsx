/*
 * Shows the hour and minute of a date on two wheels and reports a new date when either one
 * changes. The calendar day stays the same, and the parent owns the value.
 */
import { useTranslate } from '@/core/translation/useTranslate'
import { dayjs } from '@/core/utils/dayjs'
import { Wheel } from './Wheel'
import { WheelRow } from './WheelRow'

interface TimeWheelProps {
  date: Date
  onChange: (date: Date) => void
}

/**
 * The value stays a number while the label has two digits, so 7 appears as "07".
 */
const createOptions = (length: number) =>
  Array.from({ length }, (_, value) => ({ value, label: `${value}`.padStart(2, '0') }))

/**
 * Independent of the date and the language, so both lists are built once, with hours from 0 to 23.
 */
const hours = createOptions(24)
const minutes = createOptions(60)

/** Lets the user select a time on two wheels: hour and minute. It always uses the 24-hour clock. */
export function TimeWheel({ date, onChange }: TimeWheelProps) {
  const { t } = useTranslate()
  const selectedTime = dayjs(date)

  return (
    <WheelRow>
      <Wheel
        accessibilityLabel={t('control.hour')}
        items={hours}
        value={selectedTime.hour()}
        onChange={(hour) => onChange(selectedTime.hour(hour).toDate())}
      />
      <Wheel
        accessibilityLabel={t('control.minute')}
        items={minutes}
        value={selectedTime.minute()}
        onChange={(minute) => onChange(selectedTime.minute(minute).toDate())}
      />
    </WheelRow>
  )
}

import { useTranslate } from '@/core/translation/useTranslate'
import { dayjs } from '@/core/utils/dayjs'
import { Wheel } from './Wheel'
import { WheelRow } from './WheelRow'

interface TimeWheelProps {
  date: Date
  onChange: (date: Date) => void
}

const twoDigits = (length: number) =>
  Array.from({ length }, (_, value) => ({ value, label: `${value}`.padStart(2, '0') }))

const hours = twoDigits(24)
const minutes = twoDigits(60)

/** The time of day in 24 hours, whatever the clock of the device shows. */
export function TimeWheel({ date, onChange }: TimeWheelProps) {
  const { t } = useTranslate()
  const shown = dayjs(date)

  return (
    <WheelRow>
      <Wheel
        accessibilityLabel={t('control.hour')}
        items={hours}
        value={shown.hour()}
        onChange={(hour) => onChange(shown.hour(hour).toDate())}
      />
      <Wheel
        accessibilityLabel={t('control.minute')}
        items={minutes}
        value={shown.minute()}
        onChange={(minute) => onChange(shown.minute(minute).toDate())}
      />
    </WheelRow>
  )
}

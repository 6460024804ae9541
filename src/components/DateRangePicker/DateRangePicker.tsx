import type { Period } from '@/core/constants/dateRanges'
import { DateRangeModal } from './DateRangeModal'
import { DateRangePickerButton } from './DateRangePickerButton'
import { useDateRange } from './useDateRange'

interface DateRangePickerProps {
  label: string
  currentRange?: Period
  onChangeRange: (range: Period) => void
  /** The periods to offer, in this order. */
  timeLists: readonly Period[]
}

/** A form field for a period. Users select a period from a list or enter a start and an end date. */
export function DateRangePicker({
  label,
  currentRange,
  onChangeRange,
  timeLists,
}: DateRangePickerProps) {
  const { selectedDate, dateRangeLabel, onOpenDateRange, ...modal } = useDateRange(
    currentRange,
    onChangeRange,
  )

  return (
    <>
      <DateRangePickerButton
        label={label}
        dateRangeLabel={dateRangeLabel}
        onOpenDateRange={onOpenDateRange}
      />
      <DateRangeModal {...modal} itemIdSelected={selectedDate?.id ?? 0} timeLists={timeLists} />
    </>
  )
}

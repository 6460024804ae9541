/*
 * Shows one period as an option row with a translated label, checks it by comparing ids, and hands
 * the whole period back when it is pressed.
 */
import { OptionRow } from '@/components/OptionRow/OptionRow'
import type { Period } from '@/core/constants/dateRanges'
import { useTranslate } from '@/core/translation/useTranslate'

interface DateRangeModalItemProps {
  item: Period
  itemIdSelected: number
  onPress: (item: Period) => void
}

export function DateRangeModalItem({ item, itemIdSelected, onPress }: DateRangeModalItemProps) {
  const { t } = useTranslate()
  return (
    <OptionRow
      label={t(item.label)}
      isChecked={item.id === itemIdSelected}
      onPress={() => onPress(item)}
    />
  )
}

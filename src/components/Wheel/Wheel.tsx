import WheelPicker from '@quidone/react-native-wheel-picker'
import type { ReactElement } from 'react'
import { type AccessibilityActionEvent, View } from 'react-native'
import { presets } from '@/components/Text/textStyles'
import { COLORS } from '@/core/constants/colors'
import { VISIBLE_WHEEL_ROWS, WHEEL_ROW_HEIGHT } from './wheelSize'

export interface WheelItem {
  value: number
  label: string
}

export interface WheelProps {
  items: readonly WheelItem[]
  value: number
  /** Called when the wheel stops at a different item. */
  onChange: (value: number) => void
  /** Screen readers announce this name before the selected item. */
  accessibilityLabel: string
  /** The width relative to other wheels in the same row. */
  flex?: number
  rowHeight?: number
  /** How many rows are visible. This must be an odd number, so that one row is in the middle. */
  visibleRows?: number
  /** By default, a row shows the label of its item. */
  renderRow?: (item: WheelItem) => ReactElement
}

/** A wheel that the user turns to select an item, such as the month of a date. */
export function Wheel({
  items,
  value,
  onChange,
  accessibilityLabel,
  flex = 1,
  rowHeight = WHEEL_ROW_HEIGHT,
  visibleRows = VISIBLE_WHEEL_ROWS,
  renderRow,
}: WheelProps) {
  const index = items.findIndex((item) => item.value === value)

  const handleAction = ({ nativeEvent }: AccessibilityActionEvent) => {
    const next = items[index + (nativeEvent.actionName === 'increment' ? 1 : -1)]
    if (next) onChange(next.value)
  }

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{ text: items[index]?.label }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={handleAction}
      style={{ flex }}
    >
      <WheelPicker
        data={items}
        value={value}
        onValueChanged={({ item }) => onChange(item.value)}
        itemHeight={rowHeight}
        visibleItemCount={visibleRows}
        renderItem={renderRow && (({ item }) => renderRow(item))}
        enableScrollByTapOnItem
        renderOverlay={null}
        itemTextStyle={[presets.body0, { color: COLORS.NEUTRAL100 }]}
      />
    </View>
  )
}

import WheelPicker from '@quidone/react-native-wheel-picker'
import { type AccessibilityActionEvent, View } from 'react-native'
import { presets } from '@/components/Text/textStyles'
import { COLORS } from '@/core/constants/colors'
import { WHEEL_ROW, WHEEL_ROWS } from './wheelSize'

interface WheelItem {
  value: number
  label: string
}

export interface WheelProps {
  items: readonly WheelItem[]
  value: number
  /** Called when the wheel stops at another item. */
  onChange: (value: number) => void
  /** The name of the value for screen readers. */
  accessibilityLabel: string
  /** The share of the width next to other wheels. */
  flex?: number
}

/** A wheel for one part of a date or a time. */
export function Wheel({ items, value, onChange, accessibilityLabel, flex = 1 }: WheelProps) {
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
        itemHeight={WHEEL_ROW}
        visibleItemCount={WHEEL_ROWS}
        enableScrollByTapOnItem
        renderOverlay={null}
        itemTextStyle={[presets.body0, { color: COLORS.NEUTRAL100 }]}
      />
    </View>
  )
}

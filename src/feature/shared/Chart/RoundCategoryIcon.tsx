import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { getReadableTextColor } from '@/core/constants'
import { category } from '@/core/utils/category'

interface RoundCategoryIconProps {
  /** The category's code. */
  code: string
  size: number
}

/** A small, round category icon. With the icons, colour-blind users can read a chart. */
export function RoundCategoryIcon({ code, size }: RoundCategoryIconProps) {
  const { icon, color } = category(code)
  return (
    <View
      style={[
        styles.disc,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
      ]}
    >
      {icon && <Icon name={icon} size={size * 0.65} color={getReadableTextColor(color)} />}
    </View>
  )
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } })

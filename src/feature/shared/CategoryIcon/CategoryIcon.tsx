import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { category } from '@/core/utils/category'

interface CategoryIconProps {
  /** The category's code. */
  code: string
  /** The size without the padding. */
  size?: number
}

/** The icon of a category on a coloured square. */
export function CategoryIcon({ code, size = normalize(25) }: CategoryIconProps) {
  const { icon, color } = category(code)
  // An unknown category has no icon, but must take up the same space.
  const minSize = size + 2 * SPACING.SPACING_4

  return (
    <View
      style={[styles.square, { minWidth: minSize, minHeight: minSize, backgroundColor: color }]}
    >
      {icon && <Icon name={icon} size={size} color={COLORS.NEUTRAL0} />}
    </View>
  )
}

const styles = StyleSheet.create({
  square: { padding: SPACING.SPACING_4, borderRadius: SPACING.SPACING_8 },
})

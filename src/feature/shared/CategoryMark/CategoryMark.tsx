import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { category } from '@/core/utils/category'

interface CategoryMarkProps {
  /** The category's code. */
  code: string
  /** Of the icon. */
  size?: number
}

/** A category's icon on its colour. */
export function CategoryMark({ code, size = normalize(25) }: CategoryMarkProps) {
  const { icon, color } = category(code)
  // An unknown category has no icon that would give it its size.
  const side = size + 2 * SPACING.SPACING_4

  return (
    <View style={[styles.square, { minWidth: side, minHeight: side, backgroundColor: color }]}>
      {icon && <Icon name={icon} size={size} color={COLORS.NEUTRAL0} />}
    </View>
  )
}

const styles = StyleSheet.create({
  square: { padding: SPACING.SPACING_4, borderRadius: SPACING.SPACING_8 },
})

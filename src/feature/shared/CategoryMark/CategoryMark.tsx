import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { category } from '@/core/utils/category'

/** A category's icon on its colour. */
export function CategoryMark({ code }: { code: string }) {
  const { icon, color } = category(code)

  return (
    <View style={[styles.square, { backgroundColor: color }]}>
      {icon && <Icon name={icon} size={normalize(25)} color={COLORS.NEUTRAL0} />}
    </View>
  )
}

const styles = StyleSheet.create({
  square: { padding: SPACING.SPACING_4, borderRadius: SPACING.SPACING_8 },
})

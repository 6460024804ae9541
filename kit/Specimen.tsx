import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface SpecimenProps {
  name: string
  /** Arranges the children in a row instead of a column. */
  row?: boolean
  children: ReactNode
}

/** One state of a component, or a few related ones, with a caption. */
export function Specimen({ name, row = false, children }: SpecimenProps) {
  return (
    <View style={styles.specimen}>
      <Text type="caption" color={COLORS.NEUTRAL50}>
        {name}
      </Text>
      <View style={row && styles.row}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  specimen: { gap: SPACING.SPACING_8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.SPACING_16 },
})

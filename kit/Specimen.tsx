import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface SpecimenProps {
  name: string
  /** Side by side instead of one below the other. */
  row?: boolean
  children: ReactNode
}

/** One state, or a few that belong together, under its name. */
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

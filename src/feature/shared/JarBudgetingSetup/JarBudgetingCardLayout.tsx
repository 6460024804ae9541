import { StyleSheet, View } from 'react-native'
import { SPACING } from '@/core/constants'
import { JarBudgetItem } from './JarBudgetItem'
import type { JarLayoutProps } from './jarLayout'

export const JarBudgetingCardLayout = ({ selectedJar, ...rest }: JarLayoutProps) => (
  <View style={styles.cards}>
    {rest.parts.map((part) => (
      <JarBudgetItem key={part.type} part={part} isActive={part.type === selectedJar} {...rest} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.SPACING_8 },
})

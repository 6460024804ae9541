/*
 * Shows the jars as cards that wrap onto new lines, and turns the single `selectedJar` into an
 * `isActive` flag for each card.
 */
import { StyleSheet, View } from 'react-native'
import { SPACING } from '@/core/constants'
import { JarBudgetCard } from './JarBudgetCard'
import type { JarLayoutProps } from './jarLayoutProps'

/**
 * `rest` still contains `parts`, so a card receives the whole split too.
 */
export const JarBudgetingCardLayout = ({ selectedJar, ...rest }: JarLayoutProps) => (
  <View style={styles.cards}>
    {rest.parts.map((part) => (
      <JarBudgetCard key={part.type} part={part} isActive={part.type === selectedJar} {...rest} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.SPACING_8 },
})

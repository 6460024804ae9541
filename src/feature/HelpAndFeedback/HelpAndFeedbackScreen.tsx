/*
 * Lays out the buttons from `useHelpAndFeedback` as wrapping tiles on a scrollable page. The hook
 * decides which buttons exist and what they do, and the screen spreads each entry into a
 * `NavigatorButton`. The icon doubles as the React key, so no two entries may share one.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { COLORS, COLUMN, SPACING } from '@/core/constants'
import { useHelpAndFeedback } from './useHelpAndFeedback'
import { NavigatorButton } from './widget/NavigatorButton'

/** Links to the tutorials, and lets the user send an email to support. */
export function HelpAndFeedbackScreen() {
  const { navigatorButtons } = useHelpAndFeedback()

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.tiles}>
      {navigatorButtons.map((button) => (
        <NavigatorButton key={button.icon} {...button} />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  tiles: {
    ...COLUMN.PAGE,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: SPACING.SPACING_16,
    padding: SPACING.SPACING_16,
  },
})

import { StyleSheet, View } from 'react-native'
import { SPACING } from '@/core/constants'
import type { DashboardState } from '@/feature/Dashboard/useDashboard'
import { QuickPins } from '@/feature/QuickPins/QuickPins'
import { MoneyStory } from './MoneyStory'
import { Overview } from './Overview'

/**
 * All sections of the home screen. `MoneyStory` has no side margins, because its cards swipe across
 * the full width.
 */
export const DashboardSections = ({ state }: { state: DashboardState }) => (
  <View style={styles.sections}>
    <View style={styles.inset}>
      <Overview {...state.overview} />
    </View>
    <View style={styles.inset}>
      <QuickPins {...state.quickPins} />
    </View>
    <MoneyStory {...state.moneyStory} />
  </View>
)

const styles = StyleSheet.create({
  // Shrinks in a low window. Otherwise the chat button would cover the quick pins.
  sections: { gap: SPACING.SPACING_H_20 },
  inset: { paddingHorizontal: SPACING.SPACING_16 },
})

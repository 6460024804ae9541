/*
 * Stacks the app bar and the dashboard sections in one scrolling column for phones, so the bar
 * scrolls away with the content.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { COLORS, normalize } from '@/core/constants'
import { DashboardSections } from '@/feature/Dashboard/widget/DashboardSections'
import type { DashboardState } from './useDashboard'
import { AppBar } from './widget/AppBar'

/**
 * The key remounts the sections when the profile changes, so none of their local state carries
 * over to another profile.
 */
export const PhoneDashboard = ({ state }: { state: DashboardState }) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    style={styles.screen}
    contentContainerStyle={styles.content}
  >
    <AppBar />
    <DashboardSections key={state.profileId} state={state} />
  </ScrollView>
)

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.NEUTRAL10 },
  // Keeps the last section above the tab bar, which overlays the screen.
  content: { paddingBottom: normalize(110) },
})

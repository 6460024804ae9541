/*
 * Lays out home for phones as one scroll view, in which the app bar scrolls along with the
 * sections.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { COLORS, normalize } from '@/core/constants'
import type { DashboardState } from './useDashboard'
import { AppBar } from './widget/AppBar'
import { Sections } from './widget/Sections'

/**
 * Keying Sections by profile remounts it when another profile is selected, so local state does not
 * carry over.
 */
export const PhoneLayout = ({ state }: { state: DashboardState }) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    style={styles.screen}
    contentContainerStyle={styles.content}
  >
    <AppBar />
    <Sections key={state.profileId} state={state} />
  </ScrollView>
)

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.NEUTRAL10 },
  // Keeps the last section above the tab bar, which overlays the screen.
  content: { paddingBottom: normalize(110) },
})

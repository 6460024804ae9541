import { type ReactNode, useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { MenuProviderRef } from '@/components/overlays/references'
import { hiddenContentProps } from '@/components/StepPager/hiddenContentProps'
import { COLORS, CONTAINER_SIZE, normalize, SPACING } from '@/core/constants'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getShowMenuStack, getShowProfileStack } from '@/core/store/selectors/dashboard'
import { onUpdateShowMenuStack, onUpdateShowProfileStack } from '@/core/store/slices/dashboard'
import { DashboardSections } from '@/feature/Dashboard/widget/DashboardSections'
import { QuickPinsProvider } from '@/feature/QuickPins/QuickPinsProvider'
import type { DashboardState } from './useDashboard'
import { AppBar } from './widget/AppBar'
import { CoverScreen } from './widget/CoverScreen'
import { RecentTransactions } from './widget/RecentTransactions'

interface TabletDashboardProps {
  state: DashboardState
  /** The menu and profile panels, rendered on top of the home screen. */
  panels: ReactNode
}

export function TabletDashboard({ state, panels }: TabletDashboardProps) {
  const dispatch = useAppDispatch()
  const isMenuOpen = useAppSelector(getShowMenuStack)
  const isCovered = useAppSelector(getShowProfileStack) || isMenuOpen

  const showMenu = (isShown: boolean) => {
    if (isShown) MenuProviderRef.current?.expand()
    else MenuProviderRef.current?.close()
  }

  // Switching tabs unmounts the panels, so mark them as closed in the store.
  useEffect(
    () => () => {
      dispatch(onUpdateShowMenuStack(false))
      dispatch(onUpdateShowProfileStack(false))
    },
    [dispatch],
  )

  return (
    <View style={styles.screen}>
      <View {...(isCovered && hiddenContentProps)} style={styles.home}>
        <AppBar isShowMenuStack={isMenuOpen} setShowMenuStack={showMenu} />
        <View key={state.profileId} style={styles.columns}>
          <View style={styles.figures}>
            <ScrollView
              showsVerticalScrollIndicator={false}
              style={styles.scroll}
              contentContainerStyle={styles.content}
            >
              <DashboardSections state={state} />
            </ScrollView>
          </View>
          <RecentTransactions />
        </View>
      </View>
      <CoverScreen />
      <QuickPinsProvider />
      {panels}
    </View>
  )
}

/** Keeps the focus outline of controls at a column's edge from being clipped. */
const FOCUS_RING = 4

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  home: { flex: 1 },
  columns: {
    flex: 1,
    flexDirection: 'row',
    gap: SPACING.SPACING_24,
    paddingHorizontal: CONTAINER_SIZE.DASH_BOARD_PADDING,
  },
  // Clips scrolled content to the rounded corners of the first card.
  figures: {
    flex: 1,
    overflow: 'hidden',
    marginHorizontal: -FOCUS_RING,
    borderTopLeftRadius: SPACING.SPACING_16 + FOCUS_RING,
    borderTopRightRadius: SPACING.SPACING_16 + FOCUS_RING,
  },
  // Cancels the side margins of the sections, because the columns already have margins.
  scroll: { marginHorizontal: FOCUS_RING - SPACING.SPACING_16 },
  // Keeps the last section above the tab bar, which overlays the screen.
  content: { paddingBottom: normalize(110) },
})

/*
 * Lays out home for tablets in two columns: scrolling figures on one side and the recent
 * transactions on the other, below an app bar that stays in place. The store tells whether the
 * menu or the profile panel is open, and home is put out of reach while either is. The menu button
 * does not write to that store state but moves the panel through its ref. Leaving the screen
 * resets both flags.
 */
import { type ReactNode, useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { MenuProviderRef } from '@/components/overlays/references'
import { outOfReach } from '@/components/StepPager/outOfReach'
import { COLORS, CONTAINER_SIZE, normalize, SPACING } from '@/core/constants'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getShowMenuStack, getShowProfileStack } from '@/core/store/selectors/dashboard'
import { onUpdateShowMenuStack, onUpdateShowProfileStack } from '@/core/store/slices/dashboard'
import { QuickPinsProvider } from '@/feature/QuickPins/QuickPinsProvider'
import type { DashboardState } from './useDashboard'
import { AppBar } from './widget/AppBar'
import { CoverScreen } from './widget/CoverScreen'
import { RecentTransactions } from './widget/RecentTransactions'
import { Sections } from './widget/Sections'

interface TabletLayoutProps {
  state: DashboardState
  /** They open over home, beside its app bar. */
  panels: ReactNode
}

export function TabletLayout({ state, panels }: TabletLayoutProps) {
  const dispatch = useAppDispatch()
  const isMenuOpen = useAppSelector(getShowMenuStack)
  // The selector call has to stay on the left of the operator. On the right, an open menu would
  // skip it, and React requires the same hooks in every render.
  const isCovered = useAppSelector(getShowProfileStack) || isMenuOpen

  // Does nothing while the menu panel is not mounted, because its ref is empty then.
  const showMenu = (isShown: boolean) => {
    if (isShown) MenuProviderRef.current?.expand()
    else MenuProviderRef.current?.close()
  }

  // The panels leave with home, which another tab takes away.
  useEffect(
    () => () => {
      // A flag left at true would make the next mount start with home out of reach and no panel
      // over it.
      dispatch(onUpdateShowMenuStack(false))
      dispatch(onUpdateShowProfileStack(false))
    },
    [dispatch],
  )

  // Later siblings are drawn over earlier ones, so the panels come last. The profile key sits on
  // the columns, which resets them on a switch but keeps the app bar mounted.
  return (
    <View style={styles.screen}>
      <View {...(isCovered && outOfReach)} style={styles.home}>
        <AppBar isShowMenuStack={isMenuOpen} setShowMenuStack={showMenu} />
        <View key={state.profileId} style={styles.columns}>
          <View style={styles.figures}>
            <ScrollView
              showsVerticalScrollIndicator={false}
              style={styles.scroll}
              contentContainerStyle={styles.content}
            >
              <Sections state={state} />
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

/** Around a control at the edge of its column. */
const FOCUS_RING = 4

/**
 * The horizontal margins add up. If SPACING_16 comes to 16, figures reaches 4 beyond its column
 * and scroll another 12 (4 - 16 = -12), which together cancel a section margin of 16. The clipping
 * edge thus lies 4 outside the cards, and its corner radius grows by the same 4, to 20.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  home: { flex: 1 },
  columns: {
    flex: 1,
    flexDirection: 'row',
    gap: SPACING.SPACING_24,
    paddingHorizontal: CONTAINER_SIZE.DASH_BOARD_PADDING,
  },
  // What scrolls away leaves under the app bar as round as the first card.
  figures: {
    flex: 1,
    overflow: 'hidden',
    marginHorizontal: -FOCUS_RING,
    borderTopLeftRadius: SPACING.SPACING_16 + FOCUS_RING,
    borderTopRightRadius: SPACING.SPACING_16 + FOCUS_RING,
  },
  // Its sections have a margin at both sides.
  scroll: { marginHorizontal: FOCUS_RING - SPACING.SPACING_16 },
  // The tab bar lies over the screen.
  content: { paddingBottom: normalize(110) },
})

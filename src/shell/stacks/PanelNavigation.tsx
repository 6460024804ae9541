/*
 * Gives a panel its own navigation container and builds the options for the stack inside it. The
 * independent tree is what allows a container within the app's container, and the caller's ref is
 * the way to reach the inner history.
 */
import {
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRef,
  NavigationIndependentTree,
} from '@react-navigation/native'
import type { StackHeaderProps, StackNavigationOptions } from '@react-navigation/stack'
import type { ReactNode, RefObject } from 'react'
import { StackHeader } from '@/components/StackHeader/StackHeader'
import { COLORS, SPACING } from '@/core/constants'
import type { RouteParams } from '@/core/navigation/routeParams'
import { useScreenTrackingAnalytics } from '@/core/navigation/useScreenTrackingAnalytics'
import { stackPresets } from './stackPresets'

interface PanelNavigationProps {
  ref: RefObject<NavigationContainerRef<RouteParams> | null>
  children: ReactNode
}

/**
 * Transparent, so that no theme colour fills the area behind the cards' rounded corners.
 */
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: COLORS.TRANSPARENT },
}

/** Holds the stack of a panel beside a tablet's home. What happens in it leaves the app's own stack alone. */
export function PanelNavigation({ ref, children }: PanelNavigationProps) {
  // State changes in an independent tree don't reach the outer container, so screen tracking has
  // to be attached here as well.
  const { onStateChange } = useScreenTrackingAnalytics()

  return (
    <NavigationIndependentTree>
      <NavigationContainer
        ref={ref}
        theme={theme}
        documentTitle={{ enabled: false }}
        onStateChange={onStateChange}
      >
        {children}
      </NavigationContainer>
    </NavigationIndependentTree>
  )
}

/** The colours are those of the header. */
export const panelScreenOptions = (
  colors: { backgroundColor?: string; textColor?: string } = {},
): StackNavigationOptions => ({
  ...stackPresets.default,
  cardStyle: { backgroundColor: COLORS.NEUTRAL10, borderRadius: SPACING.SPACING_12 },
  cardShadowEnabled: false,
  // `colors` is spread last and wins over `props`. With the default `{}`, the header receives no
  // colour props.
  header: (props: StackHeaderProps) => <StackHeader {...props} {...colors} />,
})

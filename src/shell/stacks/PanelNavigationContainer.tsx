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

interface PanelNavigationContainerProps {
  ref: RefObject<NavigationContainerRef<RouteParams> | null>
  children: ReactNode
}

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: COLORS.TRANSPARENT },
}

/**
 * On tablets, the menu and the profile settings open in panels beside the home screen. Each panel has its own
 * navigation history.
 */
export function PanelNavigationContainer({ ref, children }: PanelNavigationContainerProps) {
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

/** Returns the options for all screens in a panel. `colors` applies to their headers. */
export const getPanelScreenOptions = (
  colors: { backgroundColor?: string; textColor?: string } = {},
): StackNavigationOptions => ({
  ...stackPresets.default,
  cardStyle: { backgroundColor: COLORS.NEUTRAL10, borderRadius: SPACING.SPACING_12 },
  cardShadowEnabled: false,
  header: (props: StackHeaderProps) => <StackHeader {...props} {...colors} />,
})

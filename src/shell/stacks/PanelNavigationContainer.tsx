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
 * The navigation container of a panel beside the home screen on tablets. It is independent of the main stack.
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

/** Returns the screen options for a panel's stack. The colours apply to the header. */
export const getPanelScreenOptions = (
  colors: { backgroundColor?: string; textColor?: string } = {},
): StackNavigationOptions => ({
  ...stackPresets.default,
  cardStyle: { backgroundColor: COLORS.NEUTRAL10, borderRadius: SPACING.SPACING_12 },
  cardShadowEnabled: false,
  header: (props: StackHeaderProps) => <StackHeader {...props} {...colors} />,
})

import {
  DefaultTheme,
  NavigationContainer,
  NavigationIndependentTree,
} from '@react-navigation/native'
import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack'
import { COLORS } from '@/core/constants/colors'
import { chatNavigationRef } from '@/core/navigation/navigationRef'
import type { ChatRouteParams } from '@/core/navigation/routeParams'
import { CHAT_STACK } from '@/core/navigation/routes'
import { useScreenTrackingAnalytics } from '@/core/navigation/useScreenTrackingAnalytics'
import { isMotionReduced } from '@/core/platform/reducedMotion'
import { ChatScreen } from './ChatScreen'

const { Navigator, Screen } = createStackNavigator<ChatRouteParams>()

/** The main chat and the threads above it. What happens here leaves the app's own stack alone. */
export function ChatStack() {
  const { onStateChange } = useScreenTrackingAnalytics()

  return (
    <NavigationIndependentTree>
      <NavigationContainer
        ref={chatNavigationRef}
        theme={theme}
        onStateChange={onStateChange}
        documentTitle={{ enabled: false }}
      >
        <Navigator screenOptions={screenOptions}>
          <Screen name={CHAT_STACK.MAIN_CHAT} component={ChatScreen} />
          <Screen name={CHAT_STACK.THREAD_CHAT} component={ChatScreen} />
        </Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  )
}

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: COLORS.TRANSPARENT },
}

const screenOptions = {
  // Said aloud, because cards do not move in a browser by themselves.
  animation: isMotionReduced ? 'none' : 'default',
  headerShown: false,
  // In a browser a card would else be as high as its content.
  headerMode: 'float',
  gestureEnabled: false,
  cardShadowEnabled: false,
  cardOverlayEnabled: false,
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
} as const

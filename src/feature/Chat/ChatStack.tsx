import {
  DefaultTheme,
  NavigationContainer,
  NavigationIndependentTree,
} from '@react-navigation/native'
import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLedgerNews } from '@/chat/sync/useLedgerNews'
import { KeyboardAvoider } from '@/components/ModalManager/KeyboardAvoider'
import { COLORS, DeviceScale } from '@/core/constants'
import { chatNavigationRef } from '@/core/navigation/navigationRef'
import type { ChatRouteParams } from '@/core/navigation/routeParams'
import { CHAT_STACK } from '@/core/navigation/routes'
import { useScreenTrackingAnalytics } from '@/core/navigation/useScreenTrackingAnalytics'
import { isMotionReduced } from '@/core/platform/reducedMotion'
import { useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import { ChatScreen } from './ChatScreen'
import { useChatPanel } from './chatPanel'
import { composerRef } from './composer/composerRef'
import { InputToolbar } from './composer/InputToolbar'

const { Navigator, Screen } = createStackNavigator<ChatRouteParams>()

/**
 * The main chat and the threads above it, with one composer below them all. What happens here leaves the
 * app's own stack alone.
 */
export function ChatStack() {
  useLedgerNews()
  const { onStateChange } = useScreenTrackingAnalytics()
  const { bottom } = useSafeAreaInsets()
  const { top } = useChatPanel()
  const isOpen = useAppSelector(getChatModalStatus) !== CHAT_MODAL_STATUS.CLOSE

  return (
    <KeyboardAvoider
      enabled={isOpen}
      keyboardVerticalOffset={DeviceScale.isTablet() ? top : -bottom}
      style={styles.chat}
    >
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
      <InputToolbar ref={composerRef} />
    </KeyboardAvoider>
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
  // In a browser a card would otherwise be as high as its content.
  headerMode: 'float',
  gestureEnabled: false,
  // The composer is on no screen, and somebody may be typing in it as a thread opens.
  keyboardHandlingEnabled: false,
  cardShadowEnabled: false,
  cardOverlayEnabled: false,
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
} as const

const styles = StyleSheet.create({
  chat: { backgroundColor: COLORS.NEUTRAL10 },
})

import {
  DefaultTheme,
  NavigationContainer,
  NavigationIndependentTree,
} from '@react-navigation/native'
import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useRefreshOnLedgerChange } from '@/chat/sync/useRefreshOnLedgerChange'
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
import { useChatPanelFrame } from './chatPanel'
import { composerRef } from './composer/composerRef'
import { InputToolbar } from './composer/InputToolbar'

const { Navigator, Screen } = createStackNavigator<ChatRouteParams>()

/**
 * Renders the main chat and its threads in a separate navigation container, so that they do not
 * affect the app's stack. All screens share one composer.
 */
export function ChatStack() {
  useRefreshOnLedgerChange()
  const { onStateChange } = useScreenTrackingAnalytics()
  const { bottom } = useSafeAreaInsets()
  const { top } = useChatPanelFrame()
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
  // Must be explicit: by default, the stack has no animations in a browser.
  animation: isMotionReduced ? 'none' : 'default',
  headerShown: false,
  // In a browser, other modes make a screen only as high as its content.
  headerMode: 'float',
  gestureEnabled: false,
  // Keeps the keyboard open when a thread opens while the user is typing.
  keyboardHandlingEnabled: false,
  cardShadowEnabled: false,
  cardOverlayEnabled: false,
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
} as const

const styles = StyleSheet.create({
  chat: { backgroundColor: COLORS.NEUTRAL10 },
})

import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { ChatProviderRef } from '@/components/overlays/references'
import { outOfReach } from '@/components/StepPager/outOfReach'
import { COLORS, DeviceScale, SPACING } from '@/core/constants'
import { chatNavigationRef } from '@/core/navigation/navigationRef'
import { useBackPress } from '@/core/platform/useBackPress'
import { useEscape } from '@/core/platform/useEscape'
import { fetchWeights } from '@/core/reading/learnedWeights'
import { CHAT_MODAL_STATUS, updateChatModalStatus } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import { afterInteractions } from '@/core/utils/afterInteractions'
import { ChatStack } from './ChatStack'
import { styles as panel, useChatPanel } from './chatPanel'
import { followSheet } from './followSheet'
import { useBackInApp } from './useBackInApp'

interface ChatProviderProps {
  /** Held by who has to know at once: the chat's status in the store follows when the sheet is gone. */
  isOpen: boolean
  setIsOpen: (isOpen: boolean) => void
}

/**
 * The sheet of the chat: the whole screen of a phone, on a tablet a panel over the app. Its content is
 * made once and stays while it is closed, with the thread that was open.
 */
export function ChatProvider({ isOpen, setIsOpen }: ChatProviderProps) {
  const hasBeenOpen = useRef(false)
  const [isMade, setIsMade] = useState(false)
  const presence = useSharedValue(0)
  const place = useChatPanel()

  useImperativeHandle(
    ChatProviderRef,
    () => ({ expand: () => setIsOpen(true), close: () => setIsOpen(false) }),
    [setIsOpen],
  )

  useEffect(() => {
    presence.set(withSpring(isOpen ? 1 : 0, SPRING))
    if (isOpen) {
      hasBeenOpen.current = true
      // At once: the messages are there before the sheet is.
      followSheet(CHAT_MODAL_STATUS.OPEN)
      return
    }
    if (!hasBeenOpen.current) return
    // Not before it is gone: the chat would be seen to empty itself.
    const timer = setTimeout(() => followSheet(CHAT_MODAL_STATUS.CLOSE), LEAVING_TIME)
    return () => clearTimeout(timer)
  }, [isOpen, presence])

  // The first screen comes first. From then on the chat counts what is unread, and learns to read.
  useEffect(
    () =>
      afterInteractions(() => {
        setIsMade(true)
        fetchWeights()
      }),
    [],
  )
  const content = (isMade || isOpen) && <ChatStack />

  useEffect(() => {
    // The session may end while somebody is in the chat: the next one would begin with it open.
    return () => void store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS.CLOSE))
  }, [])

  useBackPress(isOpen, () => {
    if (chatNavigationRef.isReady() && chatNavigationRef.canGoBack()) chatNavigationRef.goBack()
    else setIsOpen(false)
  })
  useEscape(isOpen)

  useBackInApp(isMade && !isOpen)

  const motion = useAnimatedStyle(() => {
    const absence = 1 - presence.get()
    return IS_TABLET
      ? { opacity: 1 - absence, transform: [{ translateY: absence * SPACING.SPACING_40 }] }
      : { transform: [{ translateY: `${absence * 100}%` }] }
  })

  return (
    <Animated.View
      {...(!isOpen && outOfReach)}
      style={[IS_TABLET ? [panel.container, place] : styles.sheet, motion]}
    >
      {IS_TABLET ? (
        <SafeAreaInsetsContext value={NO_INSETS}>
          <SafeAreaFrameContext value={{ x: 0, y: 0, width: place.width, height: place.height }}>
            {content}
          </SafeAreaFrameContext>
        </SafeAreaInsetsContext>
      ) : (
        content
      )}
    </Animated.View>
  )
}

const IS_TABLET = DeviceScale.isTablet()

const SPRING = { damping: 500, stiffness: 1000, mass: 3, overshootClamping: true }
const LEAVING_TIME = 350

/** To the screens inside, the panel is the window. */
const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 }

const styles = StyleSheet.create({
  sheet: { position: 'absolute', inset: 0, backgroundColor: COLORS.NEUTRAL10 },
})

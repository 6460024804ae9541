import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { ChatProviderRef } from '@/components/overlays/references'
import { hiddenContentProps } from '@/components/StepPager/hiddenContentProps'
import { loadModel } from '@/core/analysis/loadModel'
import { COLORS, DeviceScale, SPACING } from '@/core/constants'
import { chatNavigationRef } from '@/core/navigation/navigationRef'
import { useBackPress } from '@/core/platform/useBackPress'
import { useEscapeKey } from '@/core/platform/useEscapeKey'
import { CHAT_MODAL_STATUS, updateChatModalStatus } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import { runAfterInteractions } from '@/core/utils/runAfterInteractions'
import { ChatStack } from './ChatStack'
import { styles as panelStyles, useChatPanelFrame } from './chatPanel'
import { handleChatStatusChange } from './handleChatStatusChange'
import { useBackButtonOutsideChat } from './useBackButtonOutsideChat'

interface ChatProviderProps {
  /**
   * Becomes false as soon as the user closes the chat. The chat status in the store only changes
   * after the closing animation.
   */
  isOpen: boolean
  setIsOpen: (isOpen: boolean) => void
}

/**
 * Renders the chat: full screen on a phone, and as a floating panel on a tablet. The content stays
 * mounted while the chat is closed, so that it reopens with the same thread.
 */
export function ChatProvider({ isOpen, setIsOpen }: ChatProviderProps) {
  const wasOpened = useRef(false)
  const [isContentMounted, setIsContentMounted] = useState(false)
  const openProgress = useSharedValue(0)
  const panelFrame = useChatPanelFrame()

  useImperativeHandle(
    ChatProviderRef,
    () => ({ expand: () => setIsOpen(true), close: () => setIsOpen(false) }),
    [setIsOpen],
  )

  useEffect(() => {
    openProgress.set(withSpring(isOpen ? 1 : 0, SPRING))
    if (isOpen) {
      wasOpened.current = true
      // Update the status before the animation, so that the messages are visible while the sheet opens.
      handleChatStatusChange(CHAT_MODAL_STATUS.OPEN)
      return
    }
    if (!wasOpened.current) return
    // Closing the chat clears its messages, so wait until the animation has finished.
    const timer = setTimeout(() => handleChatStatusChange(CHAT_MODAL_STATUS.CLOSE), CLOSE_DURATION)
    return () => clearTimeout(timer)
  }, [isOpen, openProgress])

  // Mount the chat after the first screen, so that it does not delay the start of the app. The
  // mounted chat counts unread messages even while it is closed.
  useEffect(
    () =>
      runAfterInteractions(() => {
        setIsContentMounted(true)
        loadModel()
      }),
    [],
  )
  const content = (isContentMounted || isOpen) && <ChatStack />

  useEffect(() => {
    // Reset the status when the session ends. Otherwise, the next session would start with an open
    // chat.
    return () => void store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS.CLOSE))
  }, [])

  useBackPress(isOpen, () => {
    if (chatNavigationRef.isReady() && chatNavigationRef.canGoBack()) chatNavigationRef.goBack()
    else setIsOpen(false)
  })
  useEscapeKey(isOpen)

  useBackButtonOutsideChat(isContentMounted && !isOpen)

  const animatedStyle = useAnimatedStyle(() => {
    const closeProgress = 1 - openProgress.get()
    return IS_TABLET
      ? {
          opacity: 1 - closeProgress,
          transform: [{ translateY: closeProgress * SPACING.SPACING_40 }],
        }
      : { transform: [{ translateY: `${closeProgress * 100}%` }] }
  })

  return (
    <Animated.View
      {...(!isOpen && hiddenContentProps)}
      style={[IS_TABLET ? [panelStyles.container, panelFrame] : styles.sheet, animatedStyle]}
    >
      {IS_TABLET ? (
        <SafeAreaInsetsContext value={NO_INSETS}>
          <SafeAreaFrameContext
            value={{ x: 0, y: 0, width: panelFrame.width, height: panelFrame.height }}
          >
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
const CLOSE_DURATION = 350

/** The panel is inside the safe area, so its content needs no insets. */
const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 }

const styles = StyleSheet.create({
  sheet: { position: 'absolute', inset: 0, backgroundColor: COLORS.NEUTRAL10 },
})

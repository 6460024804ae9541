/*
 * Lays out one chat screen and wires its parts together. The state and actions come from
 * `useChatModule`, and `useSharedMessageProps` combines them with the route params for the message
 * lists. The composer is not rendered here: the screen reaches it through `composerRef`, and
 * `useConnectComposer` hands it the `submit` function. A thread shows a single list, while the
 * main chat keeps a global and a profile list side by side in a pager.
 */
import { StyleSheet, View } from 'react-native'
import { ScreenReaderAnnouncement } from '@/components/ScreenReaderText/ScreenReaderAnnouncement'
import { StepPager } from '@/components/StepPager/StepPager'
import { COLORS, SPACING } from '@/core/constants'
import type { ChatRouteParams } from '@/core/navigation/routeParams'
import { isFromAssistant } from '@/core/utils/chatMessages'
import { SuggestedMessages } from '@/feature/Chat/composer/SuggestedMessages'
import { useConnectComposer } from '@/feature/Chat/composer/useConnectComposer'
import { ChatMessages } from '@/feature/Chat/list/ChatMessages'
import { MESSAGE } from '@/feature/Chat/list/messageSizes'
import { composerRef } from './composer/composerRef'
import { Header } from './header/Header'
import { UnReadMessageToast } from './header/UnReadMessageToast'
import { useSpokenText } from './list/useSpokenText'
import { useChatModule } from './useChatModule'
import { useSharedMessageProps } from './useSharedMessageProps'
import { useSubmitText } from './useSubmitText'

/** The screen of a thread if `threadHeaderMessage` is set, and otherwise of the main chat. */
export function ChatModule(params: Partial<ChatRouteParams['THREAD_CHAT']>) {
  // The main chat route has no params, so all four can be undefined. Code below that needs a real
  // boolean therefore compares with `true` or `undefined`.
  const { threadHeaderMessage, isReplying, isGlobal, labelHeader } = params
  const chat = useChatModule({
    threadHeaderMessage,
    isReplying,
    isGlobal,
    labelHeader,
    onClearState: () => composerRef.current?.clear(),
  })
  // Focuses the composer before running the action. Both the message lists, through `sharedProps`,
  // and the suggestions use this wrapper instead of `chat.getMessageFromActions`.
  const getMessageFromActions: typeof chat.getMessageFromActions = (...args) => {
    composerRef.current?.focus()
    return chat.getMessageFromActions(...args)
  }
  const { submit, sendAgain } = useSubmitText(chat, threadHeaderMessage !== undefined)
  // The order matters: `getMessageFromActions` must come after the spread of `chat`, or the
  // version that does not focus the composer would win.
  const sharedProps = useSharedMessageProps({ ...chat, getMessageFromActions, sendAgain }, params)
  const getSpokenText = useSpokenText()
  const { isVisible, isGlobalChat, isDisableChatInput, unreadCount, numberMessage } = chat
  // The first entry is the newest message. An empty list leaves this undefined, so the
  // announcement below checks it before use.
  const [newest] = isGlobalChat ? chat.commonMessages : chat.messages
  // Opening the global chat disables the input, but users can still write in its threads.
  const isLocked = isDisableChatInput && !isGlobal

  // Holds what all lists have in common. The messages, the unread count and the unread index
  // differ for each list and are passed separately.
  const listProps = {
    sharedProps,
    isTyping: chat.isTyping,
    isLoading: chat.isLoading,
    isLoadMore: chat.isLoadMore,
    focusMessageId: chat.focusMessageId,
    chatListRef: chat.chatListRef,
    onScroll: chat.onScroll,
    onScrollEndDrag: chat.onScrollEndDrag,
  }

  // A reply that also carries an `invitedType` does not count as a follow-up: `isReplying` true
  // with an `invitedType` set gives `isFollowUp` false.
  useConnectComposer(isVisible, {
    threadId: sharedProps.threadId,
    isGlobal: isGlobal === true,
    isFollowUp: isReplying === true && !params.invitedType,
    onSend: submit,
  })

  // Step 0 of the pager is the global list and step 1 the profile list, so the order of the two
  // children must match `currentStep`. The newest message is announced only if the chat is visible
  // and the message comes from the assistant, so users do not hear their own texts read back.
  return (
    <View style={styles.screen}>
      {sharedProps.isThread ? (
        <Header.Thread
          unreadCount={isGlobal ? unreadCount.global : unreadCount.profile}
          label={chat.threadSummary}
        />
      ) : (
        <Header.Main
          onClose={chat.handleCloseChatScreen}
          handleSwitchGlobalChat={chat.handleSwitchGlobalChat}
          setMessages={chat.setMessages}
          isOpeningThread={chat.isOpeningThread}
          unreadCount={unreadCount}
          selectedAccountProfile={chat.selectedAccountProfile}
        />
      )}
      <View onLayout={chat.getLayoutScreenHeight} style={styles.messages}>
        {sharedProps.isThread ? (
          <ChatMessages
            {...listProps}
            loaded={chat.messages}
            unread={unreadCount.thread}
            unreadIndex={chat.indexOfProfile}
          />
        ) : (
          <StepPager currentStep={isGlobalChat ? 0 : 1}>
            <ChatMessages
              {...listProps}
              key="global"
              isGlobal
              isActive={isGlobalChat}
              loaded={chat.commonMessages}
              unread={unreadCount.global}
              unreadIndex={chat.indexOfGlobal}
            />
            <ChatMessages
              {...listProps}
              key="profile"
              isActive={!isGlobalChat}
              loaded={chat.messages}
              unread={unreadCount.profile}
              unreadIndex={chat.indexOfProfile}
            />
          </StepPager>
        )}
        <View pointerEvents="none" style={styles.headerShadow} />
        {!isDisableChatInput && !isGlobal && (
          <SuggestedMessages
            suggestions={chat.suggestActions}
            onChoose={(text) => getMessageFromActions(text)}
          />
        )}
        <UnReadMessageToast
          isVisible={chat.isVisibleTopToast}
          numberMessage={numberMessage}
          onPress={chat.scrollToOffset}
        />
        <UnReadMessageToast
          isVisible={chat.isVisibleBottomToast}
          numberMessage={numberMessage}
          icon="arrow_down"
          onPress={chat.scrollToOffset}
          containerStyles={isLocked ? styles.atBottom : styles.aboveSuggestions}
        />
      </View>
      <ScreenReaderAnnouncement
        text={isVisible && newest && isFromAssistant(newest) ? getSpokenText(newest) : ''}
      />
    </View>
  )
}

/**
 * The shadow is positioned absolutely, so it lies over the top of the messages without moving
 * them, and `pointerEvents="none"` lets touches through to the list.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  messages: { flex: 1 },
  headerShadow: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: SPACING.SPACING_8,
    backgroundImage: `linear-gradient(${COLORS.NEUTRAL30}, ${COLORS.TRANSPARENT})`,
  },
  atBottom: { top: 'auto', bottom: MESSAGE.CHAT_SPACING },
  aboveSuggestions: { top: 'auto', bottom: SPACING.SPACING_56 },
})

import { CommonActions } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useChatModule } from '@/chat/conversation/useChatModule'
import { ButtonIcon } from '@/components/ButtonIcon/ButtonIcon'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { chatNavigationRef } from '@/core/navigation/navigationRef'
import type { ChatRouteParams } from '@/core/navigation/routeParams'
import { CHAT_STACK } from '@/core/navigation/routes'
import { InputToolbar } from './composer/InputToolbar'
import type { ChatPlace } from './list/ChatPlace'
import { MessageList } from './list/MessageList'
import { MessageMemo } from './list/MessageMemo'
import { useStableActions } from './useStableActions'

type ChatModuleProps = Partial<ChatRouteParams['THREAD_CHAT']>

/** What a screen of the chat shows: its header, its messages, and the composer. */
export function ChatModule({
  threadHeaderMessage,
  isReplying,
  isGlobal,
  labelHeader,
  invitedType,
  quickActionType,
}: ChatModuleProps) {
  const chat = useChatModule({
    onClearState: () => {},
    ...{ threadHeaderMessage, isReplying, isGlobal, labelHeader },
  })
  const { isGlobalChat } = chat
  const actions = useStableActions({
    onSend: chat.getMessageFromActions,
    setMessages: (messages) => chat.onSendMessage(messages),
    setTyping: chat.setTyping,
    handleDisableTransaction: chat.handleDisableTransaction,
    handleDeleteTransaction: chat.handleDeleteTransaction,
    endOpeningAction: () =>
      chatNavigationRef.dispatch(CommonActions.setParams({ invitedType: '', quickActionType: '' })),
    openThread: (message, invited = '', quickAction = '') =>
      chatNavigationRef.navigate(CHAT_STACK.THREAD_CHAT, {
        threadHeaderMessage: message,
        isGlobal: isGlobalChat,
        labelHeader: message.threadSummary || message.text,
        isReplying: Boolean(invited),
        invitedType: invited,
        quickActionType: quickAction,
      }),
  } satisfies Partial<ChatPlace>)
  const place: ChatPlace = {
    ...actions,
    chatHistoryId: threadHeaderMessage?._id,
    isThread: !chat.inverted,
    isGlobal: isGlobalChat,
    invitedType,
    quickActionType,
  }

  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <ButtonIcon
          name={place.isThread ? 'arrow_left' : 'close'}
          onPress={place.isThread ? () => chatNavigationRef.goBack() : chat.handleCloseChatScreen}
        />
        <Text type="h5" accessibilityRole="header">
          {place.isThread ? chat.threadSummary : chat.selectedAccountProfile?.name}
        </Text>
      </View>
      <MessageList
        ref={chat.chatListRef}
        messages={chat.messages}
        renderMessage={(message, index) => (
          <MessageMemo
            key={message._id}
            message={message}
            isOldMessage={index > 0}
            isFocus={chat.focusMessageId === message._id}
            place={place}
          />
        )}
        onScroll={chat.onScroll}
        onScrollEndDrag={chat.onScrollEndDrag}
        onMomentumScrollEnd={chat.onMomentumScrollEnd}
      />
      <InputToolbar onSend={(text) => chat.getMessageFromActions(text)} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
})

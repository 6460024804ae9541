/*
 * Draws one row of the chat: the optional divider and time label, then the bubble, the card, the
 * recorded transactions and the buttons that belong to the message. `MessageMemo` compares the
 * props first, then `MessageErrorBoundary` catches what `Message` throws while rendering, so a
 * failure removes one row and not the list. `Message` splits `sharedProps` into the callbacks it
 * uses itself and the context it hands to the card. Presses on the bubble, a quick reply or the
 * failed-reply button all lead to the thread through `goToThread`, unless the message itself was
 * not sent.
 */
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { ScreenReaderText } from '@/components/ScreenReaderText/ScreenReaderText'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { ASSISTANT_AVATAR } from '@/core/constants/assistant'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'
import { deepEqual } from '@/core/utils/deepEqual'
import { useNamesakes } from '@/core/utils/useNamesakes'
import type { CardThread } from '@/feature/Chat/card/CardProps'
import { getCardDefinition } from '@/feature/Chat/card/getCardDefinition'
import { MessageBubble } from './MessageBubble'
import { MessageErrorBoundary } from './MessageErrorBoundary'
import * as rules from './messageRules'
import { MESSAGE } from './messageSizes'
import { NewMessageLine } from './NewMessageLine'
import { ProcessedTransactions } from './ProcessedTransactions'
import { QuickReplies } from './QuickReplies'
import { ResendMessageButton } from './ResendMessageButton'
import { REPLY_AVATAR_SIZE } from './replyAvatarSize'
import type { SharedMessageProps } from './SharedMessageProps'

interface MessageProps {
  message: ChatMessage
  hasTimeLabel: boolean
  /**
   * If this is the first new message, the number of new messages, which is shown above it.
   * Otherwise 0.
   */
  newMessages: number
  /**
   * This flag and `isLatestPayment` are only forwarded to the card. They change nothing in a row
   * without a card, but still count when the props are compared.
   */
  isOldMessage: boolean
  isLatestPayment: boolean
  /** Whether sending the message has failed. */
  hasFailed: boolean
  /** Whether sending a reply in the message's thread has failed. */
  hasFailedReply: boolean
  /** Whether to highlight the message, because the user has just returned from its thread. */
  isFocus: boolean
  /**
   * Part of the comparison as well, so a change in here renders every row that receives it again.
   */
  sharedProps: SharedMessageProps
}

/**
 * The two failure flags act differently. `hasFailed` makes a press on the bubble send the message
 * again and hides the quick replies, while `hasFailedReply` adds a button that opens the thread
 * and sends nothing itself.
 */
function Message({
  message: storedMessage,
  hasTimeLabel,
  newMessages,
  isOldMessage,
  isLatestPayment,
  hasFailed,
  hasFailedReply,
  isFocus,
  sharedProps,
}: MessageProps) {
  const { t, dateFormatter } = useTranslate()
  const message = useNamesakes().addEmailsToNamesakes(storedMessage)
  // Whatever is not taken out here reaches the card in its `thread` prop, so a field added to
  // `SharedMessageProps` is passed on to cards by default.
  const { openThread, sendAgain, measureRef, getOffSetMeasure, ...cardContext } = sharedProps
  const { isThread } = cardContext
  const isReply = isFromAssistant(message)
  // Only messages from the assistant get a card. The result is `undefined` if there is no
  // definition for the message, and the variable is capitalised because JSX would treat a
  // lowercase name as a built-in element.
  const Card = isReply ? getCardDefinition(message)?.Card : undefined
  // Decides in a thread whether the bubble loses its rounded bottom corners. In the main chat,
  // `hasTransactions` decides this instead.
  const hasTransactionCard = Boolean(Card) && rules.isPaymentCard(message)
  // A missing list and an empty one both give false, so no empty block is drawn. It is also false
  // inside a thread.
  const hasTransactions = !isThread && Boolean(message.processedTransactions?.length)
  // Binds the message as it came in the props, without the added emails. The press handlers below
  // wrap this in arrow functions, because a press event would otherwise arrive as the first
  // opening argument.
  const goToThread: CardThread['goToThread'] = (...opening) => openThread(storedMessage, ...opening)

  // `measureRef` is shared by the rows, so at most one of them should have `newMessages` above 0.
  // With two dividers, the ref would point to just one of them.
  return (
    <View>
      {newMessages > 0 && (
        <View
          ref={measureRef}
          onLayout={getOffSetMeasure}
          style={cardContext.isGlobal ? styles.globalDivider : styles.divider}
        >
          <NewMessageLine numberMessage={newMessages} />
        </View>
      )}
      {hasTimeLabel && (
        <Text type="label" bold centered color={COLORS.NEUTRAL40} style={styles.time}>
          {dateFormatter(message.createdAt, 'time-date')}
        </Text>
      )}
      <View style={styles.row}>
        {isThread && isReply && <Image source={ASSISTANT_AVATAR} style={styles.avatar} />}
        <View
          style={[
            styles.column,
            (isThread || cardContext.isGlobal || rules.isFullWidth(message)) && styles.wide,
            !isThread && rules.hasReplies(message) && styles.panel,
          ]}
        >
          <ScreenReaderText>
            {isReply ? message.user.name : t('profileSharing.you')}
          </ScreenReaderText>
          <MessageBubble
            message={message}
            isThread={isThread}
            isFocus={isFocus}
            isJoined={isThread ? hasTransactionCard : hasTransactions}
            onPress={hasFailed ? () => sendAgain(message) : () => goToThread()}
          />
          {hasFailed && (
            <ResendMessageButton isInThread={isThread} onPress={() => sendAgain(message)} />
          )}
          {Card && (
            <View
              // Payments need no border here, because the bubble and the transactions have one.
              style={
                isFocus &&
                !rules.isPaymentCard(message) && [styles.focused, message.text && styles.below]
              }
            >
              <Card
                message={message}
                thread={{ ...cardContext, isOldMessage, isLatestPayment, isFocus, goToThread }}
              />
            </View>
          )}
          {hasTransactions && <ProcessedTransactions message={message} isFocus={isFocus} />}
          {!isThread && !hasFailed && !rules.isWithoutQuickReplies(message) && (
            <QuickReplies message={message} openThread={(action) => goToThread('', action)} />
          )}
          {hasFailedReply && <ResendMessageButton isReply onPress={() => goToThread()} />}
        </View>
      </View>
    </View>
  )
}

/** Renders a message with its card. Renders again only if its props have changed. */
export const MessageMemo = memo(
  (props: MessageProps) => (
    <MessageErrorBoundary>
      <Message {...props} />
    </MessageErrorBoundary>
  ),
  deepEqual,
)

/**
 * `column` may shrink below the width of its content, so that long text wraps beside the avatar.
 * The radius of `panel` is the inner radius plus the padding, which keeps both curves parallel.
 * `below` removes the top edge of a focused card when there is message text above it.
 */
const styles = StyleSheet.create({
  divider: { marginHorizontal: SPACING.SPACING_12, marginVertical: SPACING.SPACING_8 },
  globalDivider: { marginHorizontal: SPACING.SPACING_14, marginVertical: SPACING.SPACING_8 },
  time: { marginVertical: SPACING.SPACING_8 },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: SPACING.SPACING_8,
    marginHorizontal: SPACING.SPACING_12,
    marginBottom: SPACING.SPACING_12,
  },
  avatar: {
    width: REPLY_AVATAR_SIZE,
    height: REPLY_AVATAR_SIZE,
    borderRadius: REPLY_AVATAR_SIZE / 2,
  },
  column: { flexShrink: 1, minWidth: 0 },
  wide: { flex: 1 },
  focused: {
    overflow: 'hidden',
    borderWidth: MESSAGE.BORDER_WIDTH,
    borderRadius: MESSAGE.BORDER_RADIUS_TRANSACTION,
    borderColor: COLORS.PRIMARY80,
    backgroundColor: COLORS.PRIMARY10,
  },
  below: { borderTopWidth: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  panel: {
    padding: SPACING.SPACING_4,
    paddingBottom: 0,
    borderRadius: MESSAGE.BORDER_RADIUS_TRANSACTION + SPACING.SPACING_4,
    backgroundColor: COLORS.NEUTRAL20,
  },
})

/*
 * Floats a pill over the messages, with an arrow and, if a date is given, a line saying how many
 * messages arrived since when. It holds no state: the parent decides when it shows and does the
 * scrolling in onPress.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'
import { useTranslate } from '@/core/translation/useTranslate'

interface UnReadMessageToastProps {
  isVisible: boolean
  numberMessage?: number
  /** The date of the first unread message. */
  date?: Date
  icon?: IconName
  onPress?: () => void
  /**
   * Applied after the pill's own style, so it can override the position.
   */
  containerStyles?: StyleProp<ViewStyle>
}

/** A button over the message list that scrolls to new messages. */
export function UnReadMessageToast({
  isVisible,
  numberMessage = 0,
  date,
  icon = 'arrow_up',
  onPress,
  containerStyles,
}: UnReadMessageToastProps) {
  // Has to stay above the early return, because hooks must run in the same order on each render.
  const { t, dateFormatter } = useTranslate()
  if (!isVisible || numberMessage === 0) return null

  // Without a date only the arrow is drawn, so the accessibility label is what tells the number.
  // The plural suffix is empty for 1 and "s" for 3.
  return (
    <Touchable
      accessibilityLabel={t('messagesReply.newMessage', {
        numberMessage,
        plural: numberMessage > 1 ? 's' : '',
      })}
      onPress={onPress}
      style={[styles.pill, containerStyles]}
    >
      <Icon name={icon} size={18} color={COLORS.NEUTRAL0} />
      {date && (
        <Text type="caption" light>
          {t('chat.unReadMessagesFrom', {
            numberMessage,
            time: dateFormatter(date, 'time'),
            date: dateFormatter(date, 'date'),
          })}
        </Text>
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: SPACING.SPACING_12,
    zIndex: 99_999,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: SPACING.SPACING_6,
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_12,
    borderRadius: 24,
    backgroundColor: COLORS.PRIMARY80,
    boxShadow: '0 2px 6px rgba(31, 41, 51, 0.25)',
  },
})

/*
 * Shows a horizontal strip of help topics, each with an icon, a title and its buttons. The kind of
 * the selected profile decides which list of topics appears. A press goes through `handlePress`,
 * which either sends the button's label to the chat or, for a former member, adds a notice
 * instead.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { HorizontalScroll } from '@/components/HorizontalScroll/HorizontalScroll'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { COLORS, DeviceScale, normalize, SCALEWIDTH, SPACING } from '@/core/constants'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { GROUP_HELP_TOPICS, HELP_TOPICS, type HelpTopic } from './helpTopics'

/**
 * The delay before the app tells a former member that a button is not available, in milliseconds.
 */
const REPLY_DELAY = 500

/** Shows what the assistant can do. Each button sends its label as a message. */
export function HelpMemo({ thread }: CardProps<'help'>) {
  const { isOldMessage, onSend, setMessages } = thread
  const { t } = useTranslate()
  const { isUserNotInProfile } = useRole()
  const { getDeactivatedMessage } = useDeactivatedProfile()
  // Without a selected profile this is false, and the general topics are shown.
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  // Must stay below the hooks, because React needs the same hooks to run on every render, also
  // after the message has become old.
  if (isOldMessage) return null

  // Both conditions must hold to block a press. A former member of a family who presses "Add
  // Expense" gets the notice after 500 ms, while "Expense History" is sent, because its topic does
  // not set `needsMembership`. The group topics never set it, so their buttons always send.
  function handlePress({ needsMembership }: HelpTopic, text: string) {
    if (needsMembership && isUserNotInProfile) {
      setTimeout(() => setMessages(getDeactivatedMessage()), REPLY_DELAY)
    } else {
      // `text` is the translated label, so the message reads the same as the button that was
      // pressed.
      onSend(text)
    }
  }

  return (
    <HorizontalScroll
      color={COLORS.NEUTRAL10}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.topics}
    >
      {(isGroup ? GROUP_HELP_TOPICS : HELP_TOPICS).map((topic) => (
        <View key={topic.title} style={styles.topic}>
          <View style={[styles.badge, { backgroundColor: topic.color }]}>
            <Icon name={topic.icon} size={normalize(25)} color={COLORS.NEUTRAL0} />
          </View>
          <Text type="h5" centered color={topic.color}>
            {t(topic.title)}
          </Text>
          {topic.buttons.map((button) => (
            <Button
              key={button}
              type="secondary"
              textType="body3"
              label={t(button)}
              onPress={() => handlePress(topic, t(button))}
              style={styles.button}
            />
          ))}
        </View>
      ))}
    </HorizontalScroll>
  )
}

/**
 * The message's distance from the edge of the chat. The list of topics starts at the edge, so that
 * it can scroll across the full width.
 */
const INSET = 2 * SPACING.SPACING_28

/**
 * The negative margins of `strip` and the padding of `topics` use the same values and must change
 * together. The margins stretch the scroll area to the edges, and the padding moves the first
 * topic back in line with the message.
 */
const styles = StyleSheet.create({
  strip: { marginTop: SPACING.SPACING_8, marginLeft: -INSET, marginRight: -SPACING.SPACING_12 },
  topics: { gap: SPACING.SPACING_8, paddingLeft: INSET, paddingRight: SPACING.SPACING_12 },
  topic: {
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    width: DeviceScale.isTablet() ? normalize(260) : SCALEWIDTH(65),
    padding: SPACING.SPACING_16,
    borderRadius: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: normalize(48),
    height: normalize(48),
    borderRadius: normalize(24),
  },
  button: { alignSelf: 'stretch', marginVertical: 0 },
})

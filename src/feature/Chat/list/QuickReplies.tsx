/*
 * Shows one of two things below a message: a button with the reply count, or chips that suggest a
 * first action. Existing replies take precedence, and nothing is drawn if there are neither
 * replies nor suggestions. Every press goes through `openThread`, which receives the action of the
 * chosen chip.
 */
import { StyleSheet, View } from 'react-native'
import { Chip } from '@/components/Chip/Chip'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import { getQuickReplies, hasReplies, type QuickReply } from './messageRules'
import { MESSAGE } from './messageSizes'

interface QuickRepliesProps {
  message: ChatMessage
  openThread: (action: QuickReply['action']) => void
}

/** Opens the thread of a message. Shows the number of replies, or suggests actions if there are none. */
export function QuickReplies({ message, openThread }: QuickRepliesProps) {
  const { t } = useTranslate()
  // This is `undefined` while no profile is selected, and is passed on to `getQuickReplies` like
  // that. The hooks stand above the early returns because React needs them to run in the same
  // order on each render.
  const profileType = useAppSelector(getSelectedAccountProfile)?.profileType
  const { threadMessageCount = 0, newThreadMessageCount = 0 } = message

  if (hasReplies(message)) {
    // The suffix is handed to the translation: 1 reply gives an empty suffix, 3 replies give "s".
    const plural = threadMessageCount > 1 ? 's' : ''
    return (
      <Touchable onPress={() => openThread('')} style={styles.count}>
        <Icon name="reply" size={SPACING.SPACING_16} color={COLORS.PRIMARY80} />
        <Text type="caption" color={COLORS.PRIMARY80}>
          {t('messagesReply.message', { threadMessageCount, plural })}
        </Text>
        {newThreadMessageCount > 0 && (
          <View style={styles.badge}>
            <Text bold light>{`+${newThreadMessageCount}`}</Text>
          </View>
        )}
      </Touchable>
    )
  }

  // Labels must be unique within this list, because they serve as the keys of the chips. A chip
  // without an action gets the reply icon.
  const replies = getQuickReplies(message, profileType)
  // An empty `View` would still take up space through the top padding of `chips`.
  if (!replies.length) return null
  return (
    <View style={styles.chips}>
      {replies.map(({ label, action }) => (
        <Chip
          key={label}
          label={t(label)}
          icon={action ? undefined : 'reply'}
          textType="caption"
          onPress={() => openThread(action)}
        />
      ))}
    </View>
  )
}

/**
 * Used as height and minimum width, with half of it as the radius. A short count therefore sits in
 * a circle, and a longer one such as "+120" can stretch it into a pill.
 */
const BADGE_SIZE = MESSAGE.AVATAR_SIZE / 1.85

const styles = StyleSheet.create({
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_6,
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_12,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: BADGE_SIZE,
    height: BADGE_SIZE,
    paddingHorizontal: SPACING.SPACING_2,
    borderRadius: BADGE_SIZE / 2,
    backgroundColor: COLORS.DANGER50,
  },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: SPACING.SPACING_8,
    paddingTop: SPACING.SPACING_6,
  },
})

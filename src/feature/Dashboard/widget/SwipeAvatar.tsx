/*
 * Draws the profile's name and picture as one button, with a mark on the picture for unread
 * notifications. The profile and the action on a press come from the parent, while the role and
 * the unread flag are looked up here.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/Avatar/Avatar'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { UnreadMark } from '@/components/UnreadMark/UnreadMark'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getShowNotificationIcon } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import type { AccountProfile } from '@/core/types/accountProfile'

interface SwipeAvatarProps {
  /**
   * Without a profile the button still works: the name is blank, the spoken label ends after the
   * colon, and the avatar gets no picture to show.
   */
  profile: AccountProfile | undefined
  handleOnPressAvatar: () => void
}

/**
 * Shows the selected profile's picture, with a bell for new notifications. Pressing it opens the
 * list of profiles.
 */
export function SwipeAvatar({ profile, handleOnPressAvatar }: SwipeAvatarProps) {
  const { t } = useTranslate()
  const isGuest = useRole().role().isTrial
  // The selector hook has to stay on the left of `&&`. On the right it would be skipped for
  // guests, and React needs the same hooks to run on each render. Guests get no mark, whatever the
  // store says.
  const hasUnread = useAppSelector(getShowNotificationIcon) && !isGuest

  return (
    <Touchable
      accessibilityLabel={`${t('menu.switchProfile')}: ${profile?.name ?? ''}`}
      hitSlop={SPACING.SPACING_20}
      onPress={handleOnPressAvatar}
      style={styles.profile}
    >
      <Text type="h6" numberOfLines={1} style={styles.name}>
        {profile?.name}
      </Text>
      <View>
        <Avatar
          avatarUri={profile?.avatar}
          defaultAvatar={profile?.avatarDefault}
          width={SIZE}
          height={SIZE}
          defaultAvatarSize={SIZE}
          avatarContainerStyle={styles.avatar}
        />
        {hasUnread && <UnreadMark />}
      </View>
    </Touchable>
  )
}

const SIZE = normalize(32)

/**
 * Both the button and the name may shrink, so a long name is cut off on its single line instead of
 * pushing the picture out of the row.
 */
const styles = StyleSheet.create({
  profile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    flexShrink: 1,
  },
  name: { flexShrink: 1 },
  avatar: { overflow: 'hidden', borderWidth: 2, borderColor: COLORS.NEUTRAL0 },
})

/*
 * Draws one row of the profile dialog with the avatar, name, type and unread count. A press on the
 * row and a press on the settings button go to different callbacks. The button sits beside the
 * row's touchable instead of inside it, which keeps them two separate targets.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/Avatar/Avatar'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { getTextAccountProfileType } from '@/core/utils/labels'
import type { ProfileRow } from '@/feature/ProfileChooser/createProfileRows'

interface ProfileItemProps {
  profile: ProfileRow
  /** Whether this is the selected profile, which also has a button for its settings. */
  isFirst: boolean
  isLast: boolean
  onPress: () => void
  /**
   * Reached just from the extra button, so a row whose isFirst is false does not call it.
   */
  goToProfileSettings: () => void
}

/** Converts a title such as "Personal Premium" to "Personal premium". */
const toSentenceCase = (title: string) =>
  title.charAt(0).toUpperCase() + title.slice(1).toLowerCase()

export function ProfileItem({
  profile,
  isFirst,
  isLast,
  onPress,
  goToProfileSettings,
}: ProfileItemProps) {
  const { t } = useTranslate()
  // The count is renamed because the translation below expects it under the name number. At 0 both
  // the special label and the badge are left out; at 3 the badge reads "+3" and the label includes
  // the name, the type and the count.
  const { name, avatar, avatarDefault, profileType, userUnreadCount: number } = profile
  // Translated first and recased afterwards, so the casing applies to the text in the user's
  // language. The same string is shown under the name and read out in the label.
  const typeName = toSentenceCase(t(getTextAccountProfileType(profileType)))

  return (
    <View style={!isLast && styles.divided}>
      <Touchable
        accessibilityLabel={
          number > 0 ? t('control.unread', { name: `${name}, ${typeName}`, number }) : undefined
        }
        accessibilityState={{ selected: isFirst }}
        activeOpacity={0.6}
        onPress={onPress}
        style={styles.row}
      >
        <Avatar avatarUri={avatar} defaultAvatar={avatarDefault} />
        <View style={styles.texts}>
          <Text type="h5" numberOfLines={1}>
            {name}
          </Text>
          <Text type="caption" color={COLORS.NEUTRAL60}>
            {typeName}
          </Text>
        </View>
        {number > 0 && <Text type="caption" danger>{`+${number}`}</Text>}
      </Touchable>
      {isFirst && (
        <Touchable
          hitSlop={SPACING.SPACING_10}
          onPress={goToProfileSettings}
          style={styles.settings}
        >
          <Text type="subhead">{t('accountProfile.profileSettings')}</Text>
        </Touchable>
      )}
    </View>
  )
}

/**
 * The flexible texts column takes the free width, which pushes the badge to the end of the row and
 * makes a long name shorten instead of moving the badge out.
 */
const styles = StyleSheet.create({
  divided: { borderBottomWidth: 1, borderColor: COLORS.NEUTRAL20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    paddingVertical: SPACING.SPACING_12,
    paddingHorizontal: SPACING.SPACING_16,
    outlineOffset: -2,
  },
  texts: { flex: 1 },
  settings: {
    alignSelf: 'center',
    marginBottom: SPACING.SPACING_16,
    paddingVertical: SPACING.SPACING_6,
    paddingHorizontal: SPACING.SPACING_16,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_20,
    borderColor: COLORS.NEUTRAL30,
  },
})

import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/Avatar/Avatar'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { getTextAccountProfileType } from '@/core/utils/labels'
import type { ProfileRow } from '@/feature/ProfileChooser/profileRows'

interface ProfileItemProps {
  profile: ProfileRow
  /** The selected one, whose settings are within reach. */
  isFirst: boolean
  isLast: boolean
  onPress: () => void
  goToProfileSettings: () => void
}

/** "Personal Premium" is a title; under a name it is written as a text. */
const asText = (title: string) => title.charAt(0).toUpperCase() + title.slice(1).toLowerCase()

export function ProfileItem({
  profile,
  isFirst,
  isLast,
  onPress,
  goToProfileSettings,
}: ProfileItemProps) {
  const { t } = useTranslate()
  const { name, avatar, avatarDefault, profileType, userUnreadCount: number } = profile
  const kind = asText(t(getTextAccountProfileType(profileType)))

  return (
    <View style={!isLast && styles.divided}>
      <Touchable
        accessibilityLabel={
          number > 0 ? t('control.unread', { name: `${name}, ${kind}`, number }) : undefined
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
            {kind}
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

/*
 * Lays out the settings of the selected profile as a single list, with its data and handlers taken
 * from useProfileSettings. The list header holds the picture, the type banner and the name, the
 * rows come from the hook's menu sections, and a footer note appears when the profile is the only
 * one. The component keeps no state, so an edit shows up as soon as the hook returns the new
 * value.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AvatarPicker } from '@/components/AvatarPicker/AvatarPicker'
import { Icon } from '@/components/Icon/Icon'
import { NavigatorButtons } from '@/components/NavigatorButtons/NavigatorButtons'
import { Text } from '@/components/Text/Text'
import { COLORS, COLUMN, getReadableTextColor, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { InfoItem } from '@/feature/shared/InfoItem/InfoItem'
import { useProfileSettings } from './useProfileSettings'

/** Lets the user edit a profile's name, picture, members and currency, or delete the profile. */
export function ProfileSettingsScreen() {
  const { t } = useTranslate()
  // Added to the normal padding so that the end of the list stays clear of the system area at the
  // bottom. An inset of 0 leaves the plain padding.
  const { bottom } = useSafeAreaInsets()
  // Called once for the whole screen, because the hook holds unsaved edits in local state that a
  // second call would not see.
  const settings = useProfileSettings()
  // typeAsString is a translation key, not display text. The banner's text colour is derived from
  // color, because the background depends on the profile type.
  const { typeAsString, iconName, color } = settings.assetAccountProfile

  return (
    <NavigatorButtons
      navigatorButtons={settings.navigatorButtons}
      style={styles.screen}
      contentContainerStyle={[styles.column, { paddingBottom: bottom + SPACING.SPACING_16 }]}
      ListHeaderComponent={
        <View style={styles.profile}>
          <AvatarPicker
            imageUri={{ thumbnail: settings.picture }}
            defaultAvatar={settings.avatarDefault}
            width={PICTURE_SIZE}
            height={PICTURE_SIZE}
            defaultAvatarSize={PICTURE_SIZE * 0.7}
            avatarContainerStyle={styles.round}
            onSetImageUri={settings.onSetImageUri}
            containerStyle={styles.picture}
          />
          <View style={[styles.type, { backgroundColor: color }]}>
            <Icon name={iconName} size={SPACING.SPACING_20} color={COLORS.NEUTRAL0} />
            <Text type="h5" color={getReadableTextColor(color)}>
              {t(typeAsString)}
            </Text>
          </View>
          <InfoItem
            label={t('profileSettings.profileName')}
            value={settings.name || '-'}
            isBorderTopRadius
            isBorderBottomRadius
            onPress={settings.showModalEditProfileName}
          />
        </View>
      }
      ListFooterComponent={
        settings.isDeleteBtnDisabled ? (
          <Text type="caption" color={COLORS.NEUTRAL60}>
            {t('profileSettings.needToKeep1Profile')}
          </Text>
        ) : undefined
      }
    />
  )
}

/**
 * Used for both the picker's props and its container style, which have to agree. The default
 * avatar gets 70 percent of it, so a size of 100 would give 70.
 */
const PICTURE_SIZE = normalize(96)

/**
 * In column the page styles are spread first, so the horizontal padding given here wins over one
 * they may contain.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  column: {
    ...COLUMN.PAGE,
    paddingHorizontal: SPACING.SPACING_16,
  },
  profile: { gap: SPACING.SPACING_16, marginBottom: SPACING.SPACING_16 },
  picture: { alignSelf: 'center', marginBottom: 0 },
  round: { width: PICTURE_SIZE, height: PICTURE_SIZE, backgroundColor: COLORS.NEUTRAL0 },
  type: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_12,
    borderRadius: SPACING.SPACING_12,
  },
})

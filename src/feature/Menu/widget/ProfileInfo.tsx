/*
 * Draws the header above the menu rows from its props alone. The picture and the name are built
 * once as `avatarAndName` and placed in one of two frames: a background image with both side by
 * side on a tablet, or a plain centred column on a phone. For a guest, a box with a text and a
 * sign-up button follows, and the button calls `navigateToTrialSignUp`.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/Avatar/Avatar'
import { Background } from '@/components/Background/Background'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { COLORS, DeviceScale, normalize, RESOURCES, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { UserInfo } from '@/core/types/user'

interface ProfileInfoProps {
  userInfo: UserInfo | null
  isGuest: boolean
  navigateToTrialSignUp: () => void
}

/** Shows the signed-in user's name and picture. A guest also gets a button to sign up. */
export function ProfileInfo({ userInfo, isGuest, navigateToTrialSignUp }: ProfileInfoProps) {
  const { t } = useTranslate()
  // Falls back to an empty object, so a null `userInfo` or an absent profile gives an undefined
  // name and picture instead of an error.
  const { name, profile_pic } = userInfo?.profile ?? {}

  const avatarAndName = (
    <>
      <Avatar
        avatarUri={profile_pic}
        width={AVATAR_SIZE}
        height={AVATAR_SIZE}
        defaultAvatarSize={AVATAR_SIZE * 0.7}
        avatarContainerStyle={styles.avatar}
      />
      <Text
        type={isTablet ? 'h2' : 'h4'}
        // On a tablet the name is beside the picture, where centred lines would leave a gap.
        centered={!isTablet}
        numberOfLines={2}
        // On a phone, `AppHeader` is the header.
        accessibilityRole={isTablet ? 'header' : undefined}
        color={isTablet ? COLORS.NEUTRAL0 : undefined}
        style={styles.name}
      >
        {name}
      </Text>
    </>
  )

  return (
    <View style={styles.header}>
      {isTablet ? (
        <Background
          source={RESOURCES.BACKGROUND.AUTHENTICATION_HEADER_BACKGROUND_TABLET}
          style={[styles.person, styles.ground]}
        >
          {avatarAndName}
        </Background>
      ) : (
        <View style={styles.person}>{avatarAndName}</View>
      )}
      {isGuest && (
        <View style={styles.invitation}>
          <Text type="body1" centered>
            {t('menu.trialSignUpDesc')}
          </Text>
          <Button
            type="secondary"
            label={t('button.trialSignUpNow')}
            textStyle={styles.capitals}
            onPress={navigateToTrialSignUp}
          />
        </View>
      )}
    </View>
  )
}

/**
 * Read once when the module loads. `AVATAR_SIZE` and `styles` use it right away, so it must stay
 * above them; the component reads it only when it renders.
 */
const isTablet = DeviceScale.isTablet()
const AVATAR_SIZE = normalize(isTablet ? 56 : 72)

/**
 * On a tablet `ground` comes after `person` in the style array and wins: the direction becomes a
 * row, and the gap changes from SPACING_8 to SPACING_16. `flexShrink` lets a long name wrap beside
 * the picture instead of overflowing the row.
 */
const styles = StyleSheet.create({
  header: {
    gap: SPACING.SPACING_16,
    marginBottom: SPACING.SPACING_16,
    marginHorizontal: isTablet ? SPACING.SPACING_16 : 0,
  },
  person: { alignItems: 'center', gap: SPACING.SPACING_8 },
  name: { flexShrink: 1 },
  avatar: { width: AVATAR_SIZE, height: AVATAR_SIZE, backgroundColor: COLORS.NEUTRAL0 },
  // Compact, so that the last rows are partly visible and users notice that the menu scrolls.
  ground: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: SPACING.SPACING_16,
    padding: SPACING.SPACING_16,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.PRIMARY70,
  },
  invitation: {
    padding: SPACING.SPACING_16,
    paddingBottom: SPACING.SPACING_8,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.PRIMARY20,
  },
  capitals: { textTransform: 'uppercase' },
})

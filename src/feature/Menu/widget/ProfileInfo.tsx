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

/** Who is signed in, and for the guest the way to an account. */
export function ProfileInfo({ userInfo, isGuest, navigateToTrialSignUp }: ProfileInfoProps) {
  const { t } = useTranslate()
  const { name, profile_pic } = userInfo?.profile ?? {}

  const person = (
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
        // Below the picture, not beside it: a name of two lines would stand away from it.
        centered={!isTablet}
        numberOfLines={2}
        // On a phone the screen has a header above it.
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
          {person}
        </Background>
      ) : (
        <View style={styles.person}>{person}</View>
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

const isTablet = DeviceScale.isTablet()
const AVATAR_SIZE = normalize(isTablet ? 56 : 72)

const styles = StyleSheet.create({
  header: {
    gap: SPACING.SPACING_16,
    marginBottom: SPACING.SPACING_16,
    marginHorizontal: isTablet ? SPACING.SPACING_16 : 0,
  },
  person: { alignItems: 'center', gap: SPACING.SPACING_8 },
  name: { flexShrink: 1 },
  avatar: { width: AVATAR_SIZE, height: AVATAR_SIZE, backgroundColor: COLORS.NEUTRAL0 },
  // Low enough that the ways out are seen to follow below the last row in sight.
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

/*
 * Builds a list of providers and renders it as a row of icon buttons below a captioned divider.
 * The two handlers come from `useProviderSignIn`, and each list entry holds the one to run on a
 * press. A further provider needs just another entry, as the row is drawn from the list.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, RESOURCES, SPACING } from '@/core/constants'
import DeviceScale from '@/core/constants/deviceScale'
import { isAppleWebSignInSupported } from '@/core/platform/appleWebSignIn'
import { useTranslate } from '@/core/translation/useTranslate'
import { useProviderSignIn } from '@/data/auth/useProviderSignIn'

interface Provider {
  /**
   * Serves as the React key, so it must be unique, and as the accessibility label, because the
   * button shows only an icon.
   */
  name: string
  icon: ImageSourcePropType
  signIn: () => void
}

/** The ways in with an account that the person has elsewhere. */
export function SocialSignIn() {
  const { t } = useTranslate()
  const { handleSocialAuth, handleAuthWithApple } = useProviderSignIn()

  // `handleSocialAuth` is called during rendering and returns the press handler for the given
  // type. `handleAuthWithApple` is itself the handler and is passed without a call.
  const providers: Provider[] = [
    {
      name: 'Facebook',
      icon: RESOURCES.ICON.FACEBOOK,
      signIn: handleSocialAuth({ type: 'facebook' }),
    },
    { name: 'Google', icon: RESOURCES.ICON.GOOGLE, signIn: handleSocialAuth({ type: 'google' }) },
  ]
  // On iOS the first test is enough and the web check is not run. The entry is appended, so Apple
  // comes last and the other two keep their places.
  if (DeviceScale.isiOS() || isAppleWebSignInSupported()) {
    providers.push({ name: 'Apple', icon: RESOURCES.ICON.APPLE, signIn: handleAuthWithApple })
  }

  return (
    <View style={styles.block}>
      <View style={styles.divider}>
        <View style={styles.rule} />
        <Text type="caption" color={COLORS.NEUTRAL60}>
          {t('authentication.signIn.signInWith')}
        </Text>
        <View style={styles.rule} />
      </View>
      <View style={styles.providers}>
        {providers.map(({ name, icon, signIn }) => (
          <Touchable key={name} accessibilityLabel={name} onPress={signIn} style={styles.provider}>
            <Image source={icon} resizeMode="contain" style={styles.icon} />
          </Touchable>
        ))}
      </View>
    </View>
  )
}

/**
 * The buttons share the row equally: half each for two providers, a third each for three, less the
 * gaps. The two rules take equal shares of the remaining width, which centres the caption.
 */
const styles = StyleSheet.create({
  block: { gap: SPACING.SPACING_12 },
  divider: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_12 },
  rule: { flex: 1, height: 1, backgroundColor: COLORS.NEUTRAL20 },
  providers: { flexDirection: 'row', gap: SPACING.SPACING_12 },
  provider: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: SPACING.SPACING_10,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  icon: { width: normalize(24), height: normalize(24) },
})

/*
 * Shows a row of icon buttons, one for each sign-in provider that this device and build support.
 * The list of providers is filtered once, when the module loads, and each render only maps the
 * result to buttons. Pressing one starts the sign-in through the handlers of
 * `useProviderSignInHandlers`, where Apple has a handler of its own and the others share one that
 * takes the type.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, normalize, RESOURCES, SPACING } from '@/core/constants'
import { isAppleSignInSupported } from '@/core/platform/signIn/appleSignIn'
import { isAppleWebSignInSupported } from '@/core/platform/signIn/appleWebSignIn'
import { isFacebookSignInSupported } from '@/core/platform/signIn/facebookSignIn'
import { isGoogleSignInSupported } from '@/core/platform/signIn/googleSignIn'
import { useTranslate } from '@/core/translation/useTranslate'
import type { SocialType } from '@/core/types/user'
import { useProviderSignInHandlers } from '@/data/auth/useProviderSignInHandlers'

interface Provider {
  type: SocialType
  name: string
  icon: ImageSourcePropType
  /**
   * Called once while the module loads, so a result that changes later has no effect until the app
   * restarts.
   */
  isSupported: () => boolean
}

const { FACEBOOK, GOOGLE, APPLE } = RESOURCES.ICON

/**
 * The order here is the order of the buttons. Apple is the only entry whose check depends on the
 * platform: iOS uses the native one, and other platforms use the one for the web flow.
 */
const PROVIDERS: Provider[] = [
  { type: 'facebook', name: 'Facebook', icon: FACEBOOK, isSupported: isFacebookSignInSupported },
  { type: 'google', name: 'Google', icon: GOOGLE, isSupported: isGoogleSignInSupported },
  {
    type: 'apple',
    name: 'Apple',
    icon: APPLE,
    isSupported: DeviceScale.isiOS() ? isAppleSignInSupported : isAppleWebSignInSupported,
  },
]

/** A provider is only supported if the app was built with a key for it. */
const supportedProviders = PROVIDERS.filter(({ isSupported }) => isSupported())

/** Buttons for signing in with an account from another provider, such as Google. */
export function SocialSignIn() {
  const { t } = useTranslate()
  const { handleSocialAuth, handleAuthWithApple } = useProviderSignInHandlers()

  // Without providers, the divider and its caption would introduce an empty row, so nothing is
  // rendered. This return must stay below the hooks, which React needs to run in the same order on
  // each render.
  if (supportedProviders.length === 0) return null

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
        {supportedProviders.map(({ type, name, icon }) => (
          <Touchable
            key={type}
            accessibilityLabel={name}
            onPress={type === 'apple' ? handleAuthWithApple : handleSocialAuth({ type })}
            style={styles.provider}
          >
            <Image source={icon} resizeMode="contain" style={styles.icon} />
          </Touchable>
        ))}
      </View>
    </View>
  )
}

/**
 * Both rules have `flex: 1`, which keeps the caption centred between them. The same value on
 * `provider` gives the buttons equal widths, whether one or three are shown.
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

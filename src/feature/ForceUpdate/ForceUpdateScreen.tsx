/*
 * Shows a full-screen notice whose only control is a button that opens the app's page in the
 * store; nothing here dismisses it or leads back. The texts come from the translations, and the
 * name of the store is chosen by platform and inserted into the description. Whether the device is
 * a tablet decides the background image and the width of the content, and is worked out once, when
 * the module loads.
 */
import { Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Background } from '@/components/Background/Background'
import { Button } from '@/components/Button/Button'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { Text } from '@/components/Text/Text'
import { COLORS, DeviceScale, normalize, RESOURCES, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { openAppInStore } from '@/data/support/openAppInStore'

const { BACKGROUND, ICON } = RESOURCES

/** Replaces the whole app if this version is too old to use. */
export function ForceUpdateScreen() {
  const { t } = useTranslate()
  // The content is pushed to the bottom edge, so the inset is added to its own padding. Without it
  // the button could end up under the home indicator.
  const { bottom } = useSafeAreaInsets()
  // A translated name, not a key: it fills the `store` placeholder of the description below.
  const store = t(DeviceScale.isiOS() ? 'update.appStore' : 'update.playStore')

  return (
    <SafeAreaViewProvider>
      <Background
        source={isTablet ? BACKGROUND.UPDATE_IPAD : BACKGROUND.UPDATE_MOBILE}
        style={styles.background}
      >
        <View style={[styles.content, { paddingBottom: bottom + SPACING.SPACING_24 }]}>
          <View style={styles.tile}>
            <Image source={ICON.FINANCE} style={styles.logo} />
          </View>
          <Text type="h1" accessibilityRole="header">
            {t('update.updateRequired')}
          </Text>
          <View style={styles.accent} />
          <Text type="body1" color={COLORS.NEUTRAL60}>
            {t('update.updateDescription', { store })}
          </Text>
          <Button label={t('update.updateButton')} onPress={openAppInStore} />
        </View>
      </Background>
    </SafeAreaViewProvider>
  )
}

/**
 * The component above may use this because its body runs only after the module has loaded. It must
 * stay above `styles`, which reads it while loading: a `const` read before its own line throws.
 */
const isTablet = DeviceScale.isTablet()

const styles = StyleSheet.create({
  background: { flex: 1, justifyContent: 'flex-end' },
  content: {
    alignSelf: 'center',
    gap: SPACING.SPACING_16,
    width: isTablet ? '50%' : '100%',
    paddingHorizontal: SPACING.SPACING_24,
  },
  tile: {
    alignSelf: 'flex-start',
    padding: SPACING.SPACING_12,
    borderRadius: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
    shadowColor: COLORS.NEUTRAL100,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.12,
    shadowRadius: 12,
    elevation: 6,
  },
  logo: { width: normalize(48), height: normalize(48) },
  accent: { width: 45, height: 3, borderRadius: 2, backgroundColor: COLORS.PRIMARY80 },
})

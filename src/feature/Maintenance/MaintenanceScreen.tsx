/*
 * Shows a full-screen notice, a picture above a translated title and description, with no button
 * for the user to press. It takes no props and holds no state, so showing and removing it is up to
 * whoever renders it.
 */
import { Image, StyleSheet, View } from 'react-native'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { Text } from '@/components/Text/Text'
import { COLORS, DeviceScale, RESOURCES, SCALEWIDTH, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** Replaces the whole app while the server is under maintenance. */
export function MaintenanceScreen() {
  const { t } = useTranslate()

  return (
    <SafeAreaViewProvider insetsBoth>
      <View style={styles.column}>
        <Image source={RESOURCES.ICON.MAINTENANCE} style={styles.picture} />
        <Text type="h1" centered accessibilityRole="header">
          {t('update.maintenance')}
        </Text>
        <Text type="body1" centered color={COLORS.NEUTRAL60}>
          {t('update.maintenanceDescription')}
        </Text>
      </View>
    </SafeAreaViewProvider>
  )
}

/**
 * On a tablet the column takes half the width of its parent and `alignSelf` centres it. On a phone
 * it fills the width.
 */
const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_12,
    width: DeviceScale.isTablet() ? '50%' : '100%',
    padding: SPACING.SPACING_24,
  },
  picture: { width: SCALEWIDTH(80), height: SCALEWIDTH(80) },
})

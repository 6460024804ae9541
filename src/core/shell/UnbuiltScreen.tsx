/*
 * Renders one placeholder for many routes. The name of the current route is the only input: it
 * selects the header title, and the button leads to the home tab whatever the route was.
 */
import { useRoute } from '@react-navigation/native'
import { Image, StyleSheet, View } from 'react-native'
import { useAppHeader } from '@/components/AppHeader/useAppHeader'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, RESOURCES, SPACING } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { BOTTOM_TAB } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'

/** Stands for a screen that is still to come, says which one, and leads back home. */
export function UnbuiltScreen() {
  const { t, tText } = useTranslate()
  // `useRoute` throws outside a navigator's screen, so this component cannot be rendered on its
  // own.
  const { name } = useRoute()
  // The title may be empty for a route. The heading then falls back to the translation of the
  // route name itself.
  const { screenNameTitle } = useAppHeader(name)

  return (
    <View style={styles.screen}>
      <Image source={RESOURCES.ICON.TAVI_RO} style={styles.assistant} />
      <Text type="h3" centered accessibilityRole="header">
        {screenNameTitle || tText(name)}
      </Text>
      <Text type="body1" centered color={COLORS.NEUTRAL60}>
        {t('addProfile.comingSoon')}
      </Text>
      <Button
        type="secondary"
        label={t('button.homepage')}
        style={styles.button}
        onPress={() => navigate(BOTTOM_TAB.HOME)}
      />
    </View>
  )
}

/**
 * `paddingBottom` overrides `padding` for that one side, so the other three keep `SPACING_24` and
 * the centered content moves up.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_24,
    // As a tab it lies under the tab bar.
    paddingBottom: normalize(120),
    backgroundColor: COLORS.NEUTRAL10,
  },
  assistant: { width: normalize(120), height: normalize(120) },
  button: { marginTop: SPACING.SPACING_16, paddingHorizontal: SPACING.SPACING_32 },
})

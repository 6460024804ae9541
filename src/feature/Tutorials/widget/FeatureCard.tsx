/*
 * Shows the name, the description and the number of steps of a feature on a card that can be
 * pressed. The press passes two params to the detail screen: the id, which selects the tutorial to
 * load, and the name, which the tool bar there can show before the load ends.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, SPACING } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TutorialFeature } from '@/core/types/tutorial'

/** Opens the tutorial of a feature. */
export function FeatureCard({ feature }: { feature: TutorialFeature }) {
  const { t } = useTranslate()
  const { _id, featureName, description, steps } = feature

  const open = () =>
    navigate(MAIN_BOTTOM_TAB_ROUTE.TUTORIAL_DETAIL, { featureId: _id, featureName })

  return (
    <Touchable onPress={open} style={styles.card}>
      <Text type="h5">{featureName}</Text>
      <Text type="caption">{description}</Text>
      <Text type="caption" color={COLORS.NEUTRAL60}>
        {steps} {t('tutorial.steps')}
      </Text>
    </Touchable>
  )
}

/**
 * The padding is chosen once, when the module loads.
 */
const styles = StyleSheet.create({
  card: {
    gap: SPACING.SPACING_4,
    padding: DeviceScale.isTablet() ? SPACING.SPACING_20 : SPACING.SPACING_16,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
})

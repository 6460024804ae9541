import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { retryFailed } from '@/data/dashboard/retryFailed'

/** Stands in the place of figures that could not be loaded. Another try is one for all of home. */
export function NotLoaded() {
  const { t } = useTranslate()

  return (
    <View style={styles.center}>
      <Text type="body3" centered color={COLORS.NEUTRAL60}>
        {t('toast.internal')}
      </Text>
      <Touchable hitSlop={SPACING.SPACING_10} onPress={retryFailed}>
        <Text type="h6" color={COLORS.PRIMARY80}>
          {t('tryAgain')}
        </Text>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  center: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_8,
    paddingVertical: SPACING.SPACING_24,
  },
})

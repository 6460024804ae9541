import { Image, StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
import { useTranslate } from '@/core/translation/useTranslate'

/** Stands in the place of what could not be loaded and offers another try. */
export function LoadFailure({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslate()

  return (
    <View style={styles.center}>
      <Image source={RESOURCES.ICON.MAINTENANCE} style={styles.picture} />
      <Text type="body1" centered>
        {t('toast.internal')}
      </Text>
      <Button label={t('tryAgain')} onPress={onRetry} />
    </View>
  )
}

const styles = StyleSheet.create({
  center: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_24,
  },
  picture: { width: normalize(200), height: normalize(200) },
})

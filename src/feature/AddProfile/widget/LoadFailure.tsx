/*
 * Fills the place of the offers with a picture, a general error message and a button to try again.
 */
import { Image, StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { normalize, RESOURCES, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** Who has no profile yet cannot leave the screen: it has to offer another try itself. */
export function LoadFailure({ onPress }: { onPress: () => void }) {
  // The message is a fixed translation, so the cause of the failure is not passed in or shown. The
  // component keeps no state either: the parent decides when it appears and disappears.
  const { t } = useTranslate()

  return (
    <View style={styles.center}>
      <Image source={RESOURCES.ICON.EMPTY_STATE} resizeMode="contain" style={styles.picture} />
      <Text type="body1" centered>
        {t('toast.internal')}
      </Text>
      <Button label={t('tryAgain')} onPress={onPress} />
    </View>
  )
}

/**
 * The flex of 1 needs a parent with a height of its own to centre the content in.
 */
const styles = StyleSheet.create({
  center: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_24,
  },
  picture: { width: normalize(160), height: normalize(160) },
})

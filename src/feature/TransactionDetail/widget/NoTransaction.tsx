import { Image, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
import { useTranslate } from '@/core/translation/useTranslate'

/** Stands in the place of a transaction that is not there, or no longer for this person. */
export function NoTransaction() {
  const { t } = useTranslate()

  return (
    <View style={styles.center}>
      <Image source={RESOURCES.ICON.EMPTY_STATE} resizeMode="contain" style={styles.picture} />
      <Text type="body1" centered>
        {t('transactionDetail.missing')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  center: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_16,
    padding: SPACING.SPACING_24,
  },
  picture: { width: normalize(160), height: normalize(160) },
})

import { Image, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, RESOURCES, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

export function EmptyBox() {
  const { t } = useTranslate()

  return (
    <View style={styles.center}>
      <Image
        source={RESOURCES.BACKGROUND.SHARING_PROFILE}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text type="body1" centered color={COLORS.NEUTRAL60}>
        {t('profileSharing.emptyPartnerDsc')}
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
  picture: { width: normalize(240), height: normalize(200) },
})

import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { COLORS } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** Covers the current screen with a loading indicator until the next screen is ready. */
export function LoadingCover() {
  const { t } = useTranslate()
  return (
    <View style={styles.cover}>
      <ActivityIndicator
        color={COLORS.PRIMARY70}
        size="large"
        accessibilityLabel={t('control.loading')}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    backgroundColor: `${COLORS.NEUTRAL0}CC`,
  },
})

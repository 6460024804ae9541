import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { COLORS } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** Lies over a screen that is done with, until the next one can be shown. */
export function WaitingCover() {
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

import { StyleSheet, View } from 'react-native'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { LoadingProviderRef } from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import { VectorAnimation } from '@/components/VectorAnimation/VectorAnimation'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
import { useTranslate } from '@/core/translation/useTranslate'

const NO_OPTIONS = {}

/** Covers the whole app and blocks touches while a task is running. */
export function LoadingProvider() {
  const { isVisible } = useOverlay(LoadingProviderRef, NO_OPTIONS)
  const { t } = useTranslate()

  return (
    <ModalManager
      isVisible={isVisible}
      label={t('control.loading')}
      animationIn="fadeIn"
      animationOut="fadeOut"
    >
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={t('control.loading')}
        accessibilityLiveRegion="polite"
        style={styles.center}
      >
        <VectorAnimation source={RESOURCES.JSON.LOADING_V3} speed={1.75} style={styles.animation} />
      </View>
    </ModalManager>
  )
}

const styles = StyleSheet.create({
  center: { alignSelf: 'center' },
  animation: { width: SCALEWIDTH(30), height: SCALEWIDTH(30) },
})

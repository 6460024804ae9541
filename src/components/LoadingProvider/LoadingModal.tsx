/*
 * Wraps a loading animation in a modal that fades in and out, and describes it to screen readers
 * with one translated label.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { useTranslate } from '@/core/translation/useTranslate'

interface LoadingModalProps {
  /**
   * The caller must set this back to false, since nothing here ends the loading state.
   */
  isVisible: boolean
  /** The animation. */
  children: ReactNode
}

/** Covers the whole app and blocks touches. `children` is the loading animation. */
export function LoadingModal({ isVisible, children }: LoadingModalProps) {
  const { t } = useTranslate()

  // `accessible` makes the animation a single element for screen readers.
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
        {children}
      </View>
    </ModalManager>
  )
}

const styles = StyleSheet.create({ center: { alignSelf: 'center' } })

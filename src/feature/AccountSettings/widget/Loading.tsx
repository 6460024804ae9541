import { ActivityIndicator } from 'react-native'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { COLORS } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** Covers the screen with a spinner while a picture is being processed. */
export function Loading({ isLoading }: { isLoading: boolean }) {
  const { t } = useTranslate()

  return (
    <ModalManager
      isVisible={isLoading}
      label={t('control.loading')}
      animationIn="fadeIn"
      animationOut="fadeOut"
    >
      <ActivityIndicator size="large" color={COLORS.NEUTRAL0} />
    </ModalManager>
  )
}

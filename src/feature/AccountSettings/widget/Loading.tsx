import { ActivityIndicator } from 'react-native'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { COLORS } from '@/core/constants'

/** Covers the screen while the device is busy with a picture. */
export function Loading({ isLoading }: { isLoading: boolean }) {
  return (
    <ModalManager isVisible={isLoading} animationIn="fadeIn" animationOut="fadeOut">
      <ActivityIndicator size="large" color={COLORS.NEUTRAL0} />
    </ModalManager>
  )
}

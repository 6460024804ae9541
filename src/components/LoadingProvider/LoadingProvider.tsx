import { Lottie } from '@/components/Lottie/Lottie'
import { LoadingProviderRef } from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import { LoadingModal } from './LoadingModal'

const NO_OPTIONS = {}

/** The loading overlay that all screens share. It covers the whole app and blocks touches. */
export function LoadingProvider() {
  const { isVisible } = useOverlay(LoadingProviderRef, NO_OPTIONS)

  return (
    <LoadingModal isVisible={isVisible}>
      <Lottie speed={1.75} size={SCALEWIDTH(30)} />
    </LoadingModal>
  )
}

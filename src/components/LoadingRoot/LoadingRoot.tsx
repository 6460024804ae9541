import { LoadingModal } from '@/components/LoadingProvider/LoadingModal'
import { Lottie } from '@/components/Lottie/Lottie'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'

/** A loading overlay for screens that are shown before `LoadingProvider` is mounted. */
export const LoadingRoot = ({ isLoading }: { isLoading: boolean }) => (
  <LoadingModal isVisible={isLoading}>
    <Lottie source={RESOURCES.JSON.LOADING_V2} size={SCALEWIDTH(25)} />
  </LoadingModal>
)

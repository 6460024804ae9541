import { Button } from '@/components/Button/Button'
import { LoadingProvider } from '@/components/LoadingProvider/LoadingProvider'
import { Lottie } from '@/components/Lottie/Lottie'
import { LoadingProviderRef } from '@/components/overlays/references'
import { RESOURCES } from '@/core/constants/resources'
import { Specimen } from '../Specimen'

const showForAWhile = () => {
  LoadingProviderRef.current?.show()
  setTimeout(() => LoadingProviderRef.current?.hide(), 2000)
}

export default function Loading() {
  return (
    <>
      <LoadingProvider />
      <Specimen name="overlay: two seconds">
        <Button label="Load" onPress={showForAWhile} />
      </Specimen>
      <Specimen row name="small animations">
        <Lottie />
        <Lottie size={40} speed={2} />
        <Lottie size={40} source={RESOURCES.JSON.LOADING_V2} />
        <Lottie size={60} source={RESOURCES.JSON.WAVE} />
      </Specimen>
    </>
  )
}

/*
 * Shows the loading overlays and the looping animations. The app overlay is driven from outside
 * React state, through a ref that is told to show and hide, while the component overlay follows a
 * boolean. Both are ended by a timer of the same length.
 */
import { useEffect, useState } from 'react'
import { Button } from '@/components/Button/Button'
import { LoadingRoot } from '@/components/LoadingRoot/LoadingRoot'
import { LoadingProviderRef } from '@/components/overlays/references'
import { Wave } from '@/components/Wave/Wave'
import { RESOURCES } from '@/core/constants/resources'
import { LoadingProvider, Lottie } from '@/shell/sharedComponents'
import { Specimen } from '../Specimen'

/**
 * In milliseconds, shared by both overlays.
 */
const DURATION = 2000

/**
 * Reads the ref again when the timer fires, so whatever provider is mounted by then gets the call,
 * and nothing happens if there is none.
 */
const showForAWhile = () => {
  LoadingProviderRef.current?.show()
  setTimeout(() => LoadingProviderRef.current?.hide(), DURATION)
}

export default function Loading() {
  const [isLoading, setIsLoading] = useState(false)

  // Starts the timer when loading begins. The cleanup cancels it when the section unmounts, so no
  // state is set afterwards. When the timer itself sets the flag to false, the effect runs again
  // and returns early.
  useEffect(() => {
    if (!isLoading) return
    const timer = setTimeout(() => setIsLoading(false), DURATION)
    return () => clearTimeout(timer)
  }, [isLoading])

  return (
    <>
      <LoadingProvider />
      <Specimen name="LoadingProvider: the overlay of the app, for two seconds">
        <Button label="Load" onPress={showForAWhile} />
      </Specimen>
      <Specimen name="LoadingRoot: the overlay of one component, for two seconds">
        <Button label="Load" onPress={() => setIsLoading(true)} />
        <LoadingRoot isLoading={isLoading} />
      </Specimen>
      <Specimen name="wave">
        <Wave />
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

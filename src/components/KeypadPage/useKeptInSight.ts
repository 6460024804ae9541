import { type ComponentRef, use, useEffect, useEffectEvent, useRef } from 'react'
import type { View } from 'react-native'
import { BringIntoSight } from './BringIntoSight'

/** For a view in a `KeypadPage`: it comes into sight as soon as somebody types into it. */
export function useKeptInSight(isTyped: boolean) {
  const field = useRef<ComponentRef<typeof View>>(null)
  const bringIntoSight = use(BringIntoSight)
  const show = useEffectEvent(() => {
    if (field.current) bringIntoSight(field.current)
  })

  useEffect(() => {
    if (isTyped) show()
  }, [isTyped])

  return field
}

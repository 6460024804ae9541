import { type ComponentRef, use, useEffect, useEffectEvent, useRef } from 'react'
import type { View } from 'react-native'
import { ScrollToFieldContext } from './ScrollToFieldContext'

/** Scrolls a `KeypadPage` to a field when the user starts to edit it. Returns a ref for the field. */
export function useScrollIntoView(isEditing: boolean) {
  const field = useRef<ComponentRef<typeof View>>(null)
  const scrollToField = use(ScrollToFieldContext)
  const scrollIntoView = useEffectEvent(() => {
    if (field.current) scrollToField(field.current)
  })

  useEffect(() => {
    if (isEditing) scrollIntoView()
  }, [isEditing])

  return field
}

import { useRef } from 'react'
import type { FieldValues, UseFormHandleSubmit } from 'react-hook-form'
import { Keyboard } from 'react-native'

/** Sends a form once, by whatever button or key and however often it is asked for meanwhile. */
export function useSubmit<Values extends FieldValues>(
  handleSubmit: UseFormHandleSubmit<Values>,
  onSubmit: (values: Values) => Promise<void>,
) {
  const isRunning = useRef(false)

  const send = handleSubmit((values) => {
    Keyboard.dismiss()
    return onSubmit(values)
  })

  return () => {
    if (isRunning.current) return
    isRunning.current = true
    send().finally(() => {
      isRunning.current = false
    })
  }
}

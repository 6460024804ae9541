import type { FieldValues, UseFormHandleSubmit } from 'react-hook-form'
import { Keyboard } from 'react-native'
import { useSingleRun } from '@/core/utils/useSingleRun'

/** Sends a form once, by whatever button or key and however often it is asked for meanwhile. */
export const useSubmit = <Values extends FieldValues>(
  handleSubmit: UseFormHandleSubmit<Values>,
  onSubmit: (values: Values) => Promise<void>,
) =>
  useSingleRun(
    handleSubmit((values) => {
      Keyboard.dismiss()
      return onSubmit(values)
    }),
  )

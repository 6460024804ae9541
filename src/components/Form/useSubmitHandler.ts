import type { FieldValues, UseFormHandleSubmit } from 'react-hook-form'
import { Keyboard } from 'react-native'
import { useSingleRun } from '@/core/utils/useSingleRun'

/** Returns a submit handler. While the form is being sent, it ignores further presses. */
export const useSubmitHandler = <Values extends FieldValues>(
  handleSubmit: UseFormHandleSubmit<Values>,
  onSubmit: (values: Values) => Promise<void>,
) =>
  useSingleRun(
    handleSubmit((values) => {
      Keyboard.dismiss()
      return onSubmit(values)
    }),
  )

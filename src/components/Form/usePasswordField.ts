import type { Control, FieldPathByValue, FieldValues } from 'react-hook-form'
import { regexValidate } from '@/components/ValidatePassword/regexValidate'
import { useTextField } from './useTextField'

/** A new password or its repetition. Nothing is wrong with one that is not typed yet. */
export function usePasswordField<Values extends FieldValues>(
  control: Control<Values>,
  name: FieldPathByValue<Values, string>,
  deps?: FieldPathByValue<Values, string>[],
) {
  const field = useTextField(control, name, deps)
  const error = field.value && field.error ? regexValidate(field.value, field.error) : ''
  return { ...field, error }
}

import {
  type Control,
  type FieldPathByValue,
  type FieldValues,
  useController,
} from 'react-hook-form'
import type { InputProps } from '@/components/Input/Input'

/** Ties a text field to its value in a form. The error is there from the first change on. */
export function useTextField<Values extends FieldValues>(
  control: Control<Values>,
  name: FieldPathByValue<Values, string>,
  /** Fields whose rules look at this one. */
  deps?: FieldPathByValue<Values, string>[],
) {
  const { field, fieldState } = useController({ control, name, rules: { deps } })

  return {
    value: field.value as string,
    error: fieldState.error?.message ?? '',
    input: {
      ref: field.ref,
      value: field.value,
      onChangeText: field.onChange,
      onBlur: field.onBlur,
      clearValue: () => field.onChange(''),
    } satisfies InputProps,
  }
}

import {
  type Control,
  type FieldPathByValue,
  type FieldValues,
  useController,
} from 'react-hook-form'
import type { InputProps } from '@/components/Input/Input'

/** Connects a text field to a form. Returns the field's value, error and props. */
export function useTextField<Values extends FieldValues>(
  control: Control<Values>,
  name: FieldPathByValue<Values, string>,
  /** The names of other fields to validate when this field changes. */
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

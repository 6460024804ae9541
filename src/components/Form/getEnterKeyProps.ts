import type { TextInputProps } from 'react-native'

/** Returns the props for a field's Enter key, which submits a complete form or else moves to the next field. */
export function getEnterKeyProps(
  submit: false | (() => void),
  focusNextField?: () => void,
): Pick<TextInputProps, 'returnKeyType' | 'submitBehavior' | 'onSubmitEditing'> {
  if (submit) return { returnKeyType: 'go', onSubmitEditing: submit }
  if (!focusNextField) return { returnKeyType: 'done' }
  return { returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: focusNextField }
}

import type { TextInputProps } from 'react-native'

/**
 * Returns props for a text field. Its Enter key submits the form if it is complete, or focuses the next
 * field.
 */
export function getEnterKeyProps(
  submit: false | (() => void),
  focusNextField?: () => void,
): Pick<TextInputProps, 'returnKeyType' | 'submitBehavior' | 'onSubmitEditing'> {
  if (submit) return { returnKeyType: 'go', onSubmitEditing: submit }
  if (!focusNextField) return { returnKeyType: 'done' }
  return { returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: focusNextField }
}

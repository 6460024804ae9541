import type { TextInputProps } from 'react-native'

/** What the Enter key of a field does: it sends a form that is complete, and otherwise moves on. */
export function enterKey(
  submit: false | (() => void),
  moveOn?: () => void,
): Pick<TextInputProps, 'returnKeyType' | 'submitBehavior' | 'onSubmitEditing'> {
  if (submit) return { returnKeyType: 'go', onSubmitEditing: submit }
  if (!moveOn) return { returnKeyType: 'done' }
  return { returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: moveOn }
}

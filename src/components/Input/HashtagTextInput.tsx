import { TextInput, type TextInputProps } from 'react-native'
import { TextWithHashtags } from './TextWithHashtags'

/** A text field that colours hashtags while the user types. */
export function HashtagTextInput({ value = '', ...rest }: TextInputProps) {
  return (
    <TextInput {...rest}>
      <TextWithHashtags text={value} />
    </TextInput>
  )
}

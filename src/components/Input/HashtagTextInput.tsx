import { TextInput, type TextInputProps } from 'react-native'
import { TextWithHashtags } from './TextWithHashtags'

/** A text field that shows hashtags in a different colour while the user types. */
export function HashtagTextInput({ value = '', ...rest }: TextInputProps) {
  return (
    <TextInput {...rest}>
      <TextWithHashtags text={value} />
    </TextInput>
  )
}

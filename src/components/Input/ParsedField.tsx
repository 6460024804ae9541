import { TextInput, type TextInputProps } from 'react-native'
import { Hashtags } from './Hashtags'

/** A text field that colours hashtags while the user types. */
export function ParsedField({ value = '', ...rest }: TextInputProps) {
  return (
    <TextInput {...rest}>
      <Hashtags text={value} />
    </TextInput>
  )
}

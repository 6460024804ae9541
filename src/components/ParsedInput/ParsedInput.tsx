import { Input, type InputProps } from '@/components/Input/Input'

/** A text field that colours hashtags as they are typed. */
export function ParsedInput(props: InputProps) {
  return <Input {...props} isParsedText />
}

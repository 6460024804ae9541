import { Input, type InputProps } from '@/components/Input/Input'

/** A text field that shows hashtags in a different colour while the user types. */
export function ParsedInput(props: InputProps) {
  return <Input {...props} isParsedText />
}

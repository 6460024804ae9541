import { Input, type InputProps } from '@/components/Input/Input'

/** An input that colours hashtags while the user types. */
export function ParsedInput(props: InputProps) {
  return <Input {...props} isParsedText />
}

import { Text, type TextProps } from '@/components/Text/Text'

/** Text props of a value that was replaced. */
export const oldTextProps = { type: 'caption', danger: true, lineThrough: true } as const

export const ReplacedValue = (props: TextProps) => <Text {...oldTextProps} {...props} />

import { Text, type TextProps } from '@/components/Text/Text'

/** Style of an old value: small, red and crossed out. */
export const oldTextProps = { type: 'caption', danger: true, lineThrough: true } as const

export const ReplacedValue = (props: TextProps) => <Text {...oldTextProps} {...props} />

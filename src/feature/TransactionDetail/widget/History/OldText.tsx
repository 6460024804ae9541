import { Text, type TextProps } from '@/components/Text/Text'

/** Text props of a value that was replaced. */
export const oldLook = { type: 'caption', danger: true, lineThrough: true } as const

export const OldText = (props: TextProps) => <Text {...oldLook} {...props} />

import { Text, type TextProps } from '@/components/Text/Text'

/** How a value looks that is no more. */
export const oldLook = { type: 'caption', danger: true, lineThrough: true } as const

export const OldText = (props: TextProps) => <Text {...oldLook} {...props} />

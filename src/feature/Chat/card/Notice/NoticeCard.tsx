/*
 * Draws the box, text and button that the notice memos share, so that they pass in just their
 * content.
 */
import { View } from 'react-native'
import { Button, type ButtonProps } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { flags } from '@/components/Text/textStyles'
import { cardBoxStyle } from '@/feature/Chat/card/cardBoxStyle'

/**
 * A textType from the caller replaces the caption default, because the button props are spread
 * last.
 */
interface NoticeCardProps extends Pick<ButtonProps, 'label' | 'textType' | 'onPress'> {
  text: string
}

/** A card with a text and a button. */
export const NoticeCard = ({ text, ...button }: NoticeCardProps) => (
  <View style={cardBoxStyle}>
    <Text type="body1">{text}</Text>
    <Button textType="caption" textStyle={flags.bold} {...button} />
  </View>
)

import { StyleSheet } from 'react-native'
import { Button, type ButtonProps } from '@/components/Button/Button'
import { COLORS } from '@/core/constants'

/** A button with a muted style, so that the card's content stands out. */
export const CardButton = ({ style, ...button }: ButtonProps) => (
  <Button type="secondary" textType="label" {...button} style={[styles.button, style]} />
)

const styles = StyleSheet.create({
  button: { borderWidth: 0, backgroundColor: COLORS.NEUTRAL10 },
})

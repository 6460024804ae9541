import {
  type StyleProp,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native'

export interface FadingTouchableProps extends Omit<TouchableOpacityProps, 'style'> {
  style?: StyleProp<ViewStyle>
}

/** A control that becomes slightly transparent while it is pressed. */
export function FadingTouchable(props: FadingTouchableProps) {
  return <TouchableOpacity {...props} />
}

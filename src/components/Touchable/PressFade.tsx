import {
  type StyleProp,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native'

export interface PressFadeProps extends Omit<TouchableOpacityProps, 'style'> {
  style?: StyleProp<ViewStyle>
}

/** A control that fades while it is pressed. */
export function PressFade(props: PressFadeProps) {
  return <TouchableOpacity {...props} />
}

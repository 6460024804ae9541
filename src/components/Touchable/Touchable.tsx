import { FadingTouchable, type FadingTouchableProps } from './FadingTouchable'
import { DOUBLE_TAP_DURATION } from './isUnwantedSecondTap'
import { useDebouncedPress } from './useDebouncedPress'

/** Controls with these roles react to every press, even if users press them quickly. */
const CHOICE_ROLES: (string | undefined)[] = ['checkbox', 'radio', 'switch', 'tab']

export interface TouchableProps extends FadingTouchableProps {
  /**
   * In milliseconds. Further presses within this time are ignored, so that a double tap runs the action only
   * once. Pass 0 for controls that users press repeatedly, such as keypads and arrows. Check boxes and other
   * choices default to 0.
   */
  debounceTime?: number
  /** Makes the control invisible but keeps its space, for example to centre the title of a header. */
  isHideTouchable?: boolean
}

export function Touchable({
  onPress,
  disabled,
  activeOpacity = 0.7,
  isHideTouchable = false,
  accessibilityRole = 'button',
  debounceTime = CHOICE_ROLES.includes(accessibilityRole) ? 0 : DOUBLE_TAP_DURATION,
  style,
  ...rest
}: TouchableProps) {
  const debouncedPress = useDebouncedPress(onPress, debounceTime)

  return (
    <FadingTouchable
      accessibilityRole={accessibilityRole}
      {...rest}
      activeOpacity={activeOpacity}
      // Passes `undefined` instead of `false`, which would override the caller's `accessibilityState`.
      disabled={disabled || isHideTouchable || undefined}
      aria-hidden={isHideTouchable || undefined}
      onPress={onPress && debouncedPress}
      style={[style, isHideTouchable && { opacity: 0 }]}
    />
  )
}

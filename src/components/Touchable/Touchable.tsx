import { FadingTouchable, type FadingTouchableProps } from './FadingTouchable'
import { DOUBLE_TAP_DURATION } from './isStrayTap'
import { useDebouncedPress } from './useDebouncedPress'

/** The roles of controls that react to every press. */
const CHOICE_ROLES: (string | undefined)[] = ['checkbox', 'radio', 'switch', 'tab']

export interface TouchableProps extends FadingTouchableProps {
  /**
   * Ignores further presses for this time, in milliseconds, so that a double tap runs an action only once.
   * Defaults to 0 for choices such as check boxes. Keypads and arrows must pass 0.
   */
  debounceTime?: number
  /** Hides the control but keeps its space, for example to keep a header's title centred. */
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
      // `false` would override the caller's `accessibilityState`, but `undefined` does not.
      disabled={disabled || isHideTouchable || undefined}
      aria-hidden={isHideTouchable || undefined}
      onPress={onPress && debouncedPress}
      style={[style, isHideTouchable && { opacity: 0 }]}
    />
  )
}

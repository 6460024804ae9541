import { PressFade, type PressFadeProps } from './PressFade'
import { DOUBLE_TAP } from './secondTap'
import { useDebouncedPress } from './useDebouncedPress'

/** What is chosen or turned on and off follows every press. */
const CHOICES: (string | undefined)[] = ['checkbox', 'radio', 'switch', 'tab']

export interface TouchableProps extends PressFadeProps {
  /**
   * Presses within this time count once, so that a double tap opens one screen and says a thing once: that of
   * a double tap, but 0 for choices. Keypads and arrows need 0 as well.
   */
  debounceTime?: number
  /** Keeps its place without being seen: the twin that holds a header's title in the middle. */
  isHideTouchable?: boolean
}

export function Touchable({
  onPress,
  disabled,
  activeOpacity = 0.7,
  isHideTouchable = false,
  accessibilityRole = 'button',
  debounceTime = CHOICES.includes(accessibilityRole) ? 0 : DOUBLE_TAP,
  style,
  ...rest
}: TouchableProps) {
  const press = useDebouncedPress(onPress, debounceTime)

  return (
    <PressFade
      accessibilityRole={accessibilityRole}
      {...rest}
      activeOpacity={activeOpacity}
      // Not false: that would win over the state that the caller tells screen readers.
      disabled={disabled || isHideTouchable || undefined}
      aria-hidden={isHideTouchable || undefined}
      onPress={onPress && press}
      style={[style, isHideTouchable && { opacity: 0 }]}
    />
  )
}

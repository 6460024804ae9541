/*
 * Draws a form field: a label row with an optional counter, a frame with the icon, the text field
 * and a right-hand button, and an error message below. The text belongs to the caller, who passes
 * `value` and receives edits through props in `rest`, such as `onChangeText`. The only state kept
 * here is `isFocused`, which colours the frame and helps decide whether the button is shown. Blur
 * events of the field and of the button both go through `handleFocusLeft`, so that in a browser
 * moving from one to the other does not count as leaving.
 */
import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import {
  type BlurEvent,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { FONTS } from '@/core/constants/fonts'
import type { IconName } from '@/core/constants/iconNames'
import { useTranslate } from '@/core/translation/useTranslate'
import { CharacterCounter } from './CharacterCounter'
import { ErrorMessage } from './ErrorMessage'
import { FIELD_FRAME } from './fieldFrame'
import { isFocusInside, keepFocusProps, skipTabProps } from './frameFocus'
import { getErrorProps } from './getErrorProps'
import { HashtagTextInput } from './HashtagTextInput'
import { INPUT_HEIGHT } from './inputHeight'

/**
 * `style` and `onFocus` are omitted from the inherited props because they are redefined: `style`
 * goes to the frame, not to the text, and `onFocus` gets no event, since `clear` also calls it
 * without one.
 */
export interface InputProps extends Omit<TextInputProps, 'style' | 'onFocus'> {
  type?: 'textinput' | 'textarea' | 'search'
  label?: string
  value?: string
  leftIcon?: IconName
  /**
   * Turns the border red and keeps the right-hand button visible without focus, even if there is
   * no `errorMessage`.
   */
  error?: boolean
  /** A text, or an element to render instead. Only visible if `error` is true. */
  errorMessage?: ReactNode
  disabled?: boolean
  clearValue?: () => void
  onFocus?: () => void
  /** A button that replaces the clear button while the field is focused. */
  RightAction?: ReactNode
  isShowRightAction?: boolean
  /** Whether hashtags have a different colour. */
  isParsedText?: boolean
  textInputStyle?: StyleProp<TextStyle>
  /** The style of the frame. */
  style?: StyleProp<ViewStyle>
  ref?: Ref<{ focus: () => void }>
}

export function Input({
  type = 'textinput',
  label,
  value,
  leftIcon,
  error = false,
  errorMessage,
  disabled = false,
  clearValue,
  onFocus,
  onBlur,
  RightAction,
  isShowRightAction = true,
  isParsedText = false,
  textInputStyle,
  style,
  maxLength,
  ref,
  ...rest
}: InputProps) {
  const { t } = useTranslate()
  const field = useRef<TextInputInstance>(null)
  const frame = useRef<ComponentRef<typeof View>>(null)
  const [isFocused, setIsFocused] = useState(false)
  // Shared by `getErrorProps` and `ErrorMessage`, so that in a browser `aria-describedby` points
  // to the message's element.
  const messageId = useId()
  // Changing `isParsedText` on a mounted field changes the component type, so React mounts a new
  // field and the focus is lost.
  const Field = isParsedText ? HashtagTextInput : TextInput
  const isTextarea = type === 'textarea'

  // Looks up `field.current` when `focus` is called, so the handle stays valid despite the empty
  // dependency list.
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus() }), [])

  const handleFocus = () => {
    setIsFocused(true)
    onFocus?.()
  }
  // In a browser, Tab can move the focus from the field to `RightAction`. Keeping `isFocused` true
  // then keeps that element mounted; otherwise it would vanish just as it receives the focus. On
  // phones `isFocusInside` returns false, so a blur ends the focused state.
  const handleFocusLeft = (event: BlurEvent) => {
    if (!isFocusInside(frame.current, event)) setIsFocused(false)
  }
  const handleBlur = (event: BlurEvent) => {
    handleFocusLeft(event)
    onBlur?.(event)
  }
  // Without `clearValue` the text stays. `onFocus` is called directly because focusing a field
  // that already has the focus raises no focus event.
  const clear = () => {
    clearValue?.()
    onFocus?.()
    field.current?.focus()
  }

  return (
    <View>
      {(label != null || maxLength != null) && (
        <View style={styles.heading}>
          <Text type="label" color={COLORS.NEUTRAL50} style={styles.label}>
            {label}
          </Text>
          {maxLength != null && (
            <CharacterCounter length={value?.length ?? 0} maxLength={maxLength} />
          )}
        </View>
      )}
      <View
        ref={frame}
        style={[
          styles.frame,
          isTextarea && styles.textareaFrame,
          isFocused && styles.focused,
          disabled && styles.disabled,
          error && styles.error,
          style,
        ]}
      >
        {leftIcon && <Icon name={leftIcon} size={SPACING.SPACING_20} color={COLORS.NEUTRAL40} />}
        <Field
          ref={field}
          accessibilityLabel={label}
          {...(error && getErrorProps(messageId, errorMessage))}
          autoCapitalize="none"
          editable={!disabled}
          multiline={isTextarea}
          placeholderTextColor={COLORS.NEUTRAL30}
          {...rest}
          value={value}
          maxLength={maxLength}
          onFocus={handleFocus}
          onBlur={handleBlur}
          style={[
            styles.text,
            isTextarea && styles.textareaText,
            disabled && styles.disabledText,
            textInputStyle,
          ]}
        />
        {isShowRightAction && (isFocused || error) && (
          <View {...keepFocusProps} onBlur={handleFocusLeft}>
            {isFocused && RightAction != null ? (
              RightAction
            ) : (
              <Touchable
                {...skipTabProps}
                accessibilityLabel={t('control.clear')}
                activeOpacity={0.5}
                hitSlop={RIGHT_ACTION_MARGIN}
                onPress={clear}
              >
                <Icon name="close" size={SPACING.SPACING_20} color={COLORS.NEUTRAL40} />
              </Touchable>
            )}
          </View>
        )}
      </View>
      {error && errorMessage != null && (
        <ErrorMessage id={messageId} message={errorMessage} frameStyle={style} />
      )}
    </View>
  )
}

/** The button at the right edge of a field also reacts to touches within this distance. */
export const RIGHT_ACTION_MARGIN = { top: 10, bottom: 10, left: 20, right: 20 }

/**
 * Later entries in the frame's style array win: with focus and an error together, the background
 * is PRIMARY10 and the border DANGER50. The caller's `style` comes last and can override both.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: SPACING.SPACING_6,
    marginBottom: SPACING.SPACING_2,
  },
  label: { flexShrink: 1 },
  frame: FIELD_FRAME,
  textareaFrame: {
    alignItems: 'flex-start',
    height: INPUT_HEIGHT * 2,
    paddingVertical: SPACING.SPACING_10,
  },
  focused: { backgroundColor: COLORS.PRIMARY10, borderColor: COLORS.PRIMARY60 },
  disabled: { backgroundColor: COLORS.NEUTRAL10, borderColor: COLORS.NEUTRAL20 },
  error: { borderColor: COLORS.DANGER50 },
  text: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    padding: 0,
    color: COLORS.NEUTRAL100,
    fontFamily: FONTS.FAMILY.REGULAR,
    fontSize: FONTS.SIZE.body1,
    textAlignVertical: 'center',
  },
  textareaText: { textAlignVertical: 'top' },
  disabledText: { color: COLORS.NEUTRAL40 },
})

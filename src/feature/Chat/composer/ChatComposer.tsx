/*
 * Renders a controlled text field in a rounded box, with a clear button at its end. The parent
 * holds the text: typing goes out through handleChangeText and comes back as messageValue. The
 * only state kept here is whether the field has the focus, which colours the box and, while there
 * is text, shows the clear button.
 */
import { type RefObject, useState } from 'react'
import { StyleSheet, TextInput, type TextInputInstance, type TextStyle, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { keepFocusProps, skipTabProps } from '@/components/Input/frameFocus'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, FONTS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { MAX_COMPOSER_HEIGHT, MIN_COMPOSER_HEIGHT } from './composerSize'
import { getSendKeyProps } from './getSendKeyProps'
import { useComposerFocus } from './useComposerFocus'

interface ChatComposerProps {
  /**
   * The parent owns this ref, because its own handle also focuses the field.
   */
  field: RefObject<TextInputInstance | null>
  /** Whether the chat is open. */
  isVisible: boolean
  /**
   * Spaces alone count as text here, so they show the clear button, although the parent's send
   * ignores them.
   */
  messageValue: string
  handleChangeText: (text: string) => void
  onFocusInput: () => void
  onClearState: () => void
  /**
   * Takes no text, because the parent sends the value it already holds.
   */
  onSend: () => void
}

/** The text field for a message. It grows with the text. */
export function ChatComposer({
  field,
  isVisible,
  messageValue,
  handleChangeText,
  onFocusInput,
  onClearState,
  onSend,
}: ChatComposerProps) {
  const { t } = useTranslate()
  const [isFocused, setIsFocused] = useState(false)
  // In a browser, the effect in this hook depends on the ref object. The parent must pass the same
  // one on every render, or the field would take the focus again.
  useComposerFocus(field, isVisible)
  const placeholder = t('chat.placeholderChatInput')

  return (
    <View style={[styles.box, isFocused && styles.focused]}>
      <TextInput
        ref={field}
        {...getSendKeyProps(onSend)}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={COLORS.NEUTRAL40}
        value={messageValue}
        onChangeText={handleChangeText}
        onFocus={() => {
          setIsFocused(true)
          onFocusInput()
        }}
        onBlur={() => setIsFocused(false)}
        multiline
        rows={1}
        spellCheck
        autoCorrect={false}
        autoComplete="off"
        enablesReturnKeyAutomatically
        textBreakStrategy="highQuality"
        underlineColorAndroid="transparent"
        style={[styles.text, growingStyle]}
      />
      {isFocused && messageValue !== '' && (
        <View {...keepFocusProps} style={styles.clear}>
          <Touchable
            {...skipTabProps}
            accessibilityLabel={t('control.clear')}
            onPress={onClearState}
          >
            <Icon name="close" size={CLEAR_SIZE} color={COLORS.NEUTRAL50} />
          </Touchable>
        </View>
      )}
    </View>
  )
}

/** Makes the field grow with the text in a browser. Native fields do so by default. */
const webStyle = { fieldSizing: 'content' }
/**
 * The cast lets a property that only browsers know pass as a native text style.
 */
const growingStyle = webStyle as TextStyle

const CLEAR_SIZE = DeviceScale.isTablet() ? SPACING.SPACING_20 : SPACING.SPACING_24

/**
 * The box grows from the minimum to the maximum height. On a phone the minimum is 44, so the
 * radius of 22 gives round ends on a single line. The clear button is 42 high, which leaves room
 * for the two borders, and flex-end keeps it beside the last line.
 */
const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: MIN_COMPOSER_HEIGHT,
    maxHeight: MAX_COMPOSER_HEIGHT,
    paddingHorizontal: SPACING.SPACING_12,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: COLORS.NEUTRAL20,
    borderRadius: MIN_COMPOSER_HEIGHT / 2,
    backgroundColor: COLORS.NEUTRAL0,
  },
  focused: { borderColor: COLORS.PRIMARY60, backgroundColor: COLORS.PRIMARY10 },
  text: {
    flex: 1,
    minWidth: 0,
    maxHeight: MAX_COMPOSER_HEIGHT,
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: 0,
    color: COLORS.NEUTRAL100,
    fontFamily: FONTS.FAMILY.REGULAR,
    fontSize: FONTS.SIZE.body1,
  },
  clear: { alignSelf: 'flex-end', justifyContent: 'center', height: MIN_COMPOSER_HEIGHT - 2 },
})

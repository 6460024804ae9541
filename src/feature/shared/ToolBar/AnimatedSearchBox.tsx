import { useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Iconography } from '@/components/Iconography/Iconography'
import { Text } from '@/components/Text/Text'
import { COLORS, FONTS, SPACING } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { getToolbarButtonStyle, TOOLBAR_BUTTON_SIZE, TOOLBAR_ICON_SIZE } from './toolbarButtonStyle'

interface AnimatedSearchBoxProps {
  /** The title. The search field covers it while the field is open. */
  label: string
  placeholder: string
  value?: string
  onChangeText?: (text: string) => void
}

/**
 * A title with a button that opens a search field. The search continues after the field is closed.
 */
export function AnimatedSearchBox({
  label,
  placeholder,
  value = '',
  onChangeText,
}: AnimatedSearchBoxProps) {
  const [isOpen, setIsOpen] = useState(false)
  // The search is debounced, so the field has its own state for the typed text. Update it when the
  // search changes elsewhere, for example through the chat.
  const [typedText, setTypedText] = useState(value)
  const [previousValue, setPreviousValue] = useState(value)
  if (value !== previousValue) {
    setPreviousValue(value)
    setTypedText(value)
  }

  const toggle = () => {
    animateNextLayout()
    setIsOpen(!isOpen)
  }
  const changeText = (text: string) => {
    setTypedText(text)
    onChangeText?.(text)
  }

  return (
    <View style={styles.box}>
      {/* Stays mounted below the open field, because it is the heading of the screen. */}
      <Text
        type="h3"
        numberOfLines={1}
        accessibilityRole="header"
        style={[styles.title, isOpen && styles.covered]}
      >
        {label}
      </Text>
      <View
        style={[
          styles.field,
          getToolbarButtonStyle(!isOpen && typedText !== ''),
          isOpen && styles.open,
        ]}
      >
        {isOpen && (
          <View style={styles.content}>
            <Icon name="search" size={TOOLBAR_ICON_SIZE} color={COLORS.NEUTRAL60} />
            <TextInput
              autoFocus
              accessibilityLabel={placeholder}
              placeholder={placeholder}
              placeholderTextColor={COLORS.NEUTRAL60}
              autoCapitalize="none"
              returnKeyType="search"
              value={typedText}
              onChangeText={changeText}
              style={styles.input}
            />
          </View>
        )}
      </View>
      {/* The same button opens and closes the field, so that it keeps the focus. */}
      <Iconography
        name={isOpen ? 'close' : 'search'}
        size={TOOLBAR_BUTTON_SIZE}
        iconSize={TOOLBAR_ICON_SIZE}
        iconColor={COLORS.NEUTRAL60}
        backgroundColor="transparent"
        onPress={toggle}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  title: { flex: 1 },
  covered: { opacity: 0 },
  /** The field starts as a circle below the button, and grows to the left. */
  field: {
    position: 'absolute',
    right: 0,
    width: TOOLBAR_BUTTON_SIZE,
    height: TOOLBAR_BUTTON_SIZE,
    borderRadius: TOOLBAR_BUTTON_SIZE / 2,
  },
  open: { width: '100%' },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    paddingLeft: SPACING.SPACING_12,
    paddingRight: TOOLBAR_BUTTON_SIZE,
  },
  input: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    padding: 0,
    color: COLORS.NEUTRAL100,
    fontFamily: FONTS.FAMILY.REGULAR,
    fontSize: FONTS.SIZE.body2,
  },
})

import { useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Iconography } from '@/components/Iconography/Iconography'
import { Text } from '@/components/Text/Text'
import { COLORS, FONTS, SPACING } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { BUTTON_SIZE, buttonLook, ICON_SIZE } from './toolbarButton'

interface AnimatedSearchBoxProps {
  /** The title, in whose place the field opens. */
  label: string
  placeholder: string
  /** What is searched for. */
  value?: string
  onChangeText?: (text: string) => void
}

/** A title with a search behind a button. Closing the field leaves the search as it is. */
export function AnimatedSearchBox({
  label,
  placeholder,
  value = '',
  onChangeText,
}: AnimatedSearchBoxProps) {
  const [isOpen, setIsOpen] = useState(false)
  // What is found follows more slowly than somebody types. The chat may end a search, too.
  const [typed, setTyped] = useState(value)
  const [searched, setSearched] = useState(value)
  if (value !== searched) {
    setSearched(value)
    setTyped(value)
  }

  const toggle = () => {
    animateNextLayout()
    setIsOpen(!isOpen)
  }
  const type = (text: string) => {
    setTyped(text)
    onChangeText?.(text)
  }

  return (
    <View style={styles.box}>
      {/* Under the open field it is still what the screen is called. */}
      <Text
        type="h3"
        numberOfLines={1}
        accessibilityRole="header"
        style={[styles.title, isOpen && styles.covered]}
      >
        {label}
      </Text>
      <View style={[styles.field, buttonLook(!isOpen && typed !== ''), isOpen && styles.open]}>
        {isOpen && (
          <View style={styles.content}>
            <Icon name="search" size={ICON_SIZE} color={COLORS.NEUTRAL60} />
            <TextInput
              autoFocus
              accessibilityLabel={placeholder}
              placeholder={placeholder}
              placeholderTextColor={COLORS.NEUTRAL60}
              autoCapitalize="none"
              returnKeyType="search"
              value={typed}
              onChangeText={type}
              style={styles.input}
            />
          </View>
        )}
      </View>
      {/* One button for both ways: it stays in its place, and keeps the focus when the field closes. */}
      <Iconography
        name={isOpen ? 'close' : 'search'}
        size={BUTTON_SIZE}
        iconSize={ICON_SIZE}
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
  /** Under the button, from where it grows to the left. */
  field: {
    position: 'absolute',
    right: 0,
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
  },
  open: { width: '100%' },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    paddingLeft: SPACING.SPACING_12,
    paddingRight: BUTTON_SIZE,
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

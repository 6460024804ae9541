import { useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { FONTS } from '@/core/constants/fonts'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useTranslate } from '@/core/translation/useTranslate'
import { IconButtonToolbar, TOOLBAR_BUTTON } from './IconButtonToolbar'

interface AnimatedSearchBoxProps {
  /** The title, in whose place the field opens. */
  label: string
  placeholder: string
  /** What is searched for at first. */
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
  const { t } = useTranslate()
  const [isOpen, setIsOpen] = useState(false)
  // What is found follows more slowly than somebody types.
  const [typed, setTyped] = useState(value)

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
      {!isOpen && (
        <Text type="h3" numberOfLines={1} accessibilityRole="header" style={styles.title}>
          {label}
        </Text>
      )}
      <View style={[styles.field, isOpen && styles.open]}>
        {isOpen ? (
          <>
            <Icon name="search" size={ICON} color={COLORS.NEUTRAL60} />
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
            <Touchable
              accessibilityLabel={t('control.close')}
              hitSlop={SPACING.SPACING_10}
              onPress={toggle}
            >
              <Icon name="close" size={ICON} color={COLORS.NEUTRAL60} />
            </Touchable>
          </>
        ) : (
          <IconButtonToolbar name="search" isSelected={typed !== ''} onPress={toggle} />
        )}
      </View>
    </View>
  )
}

const ICON = normalize(18)

const styles = StyleSheet.create({
  box: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  title: { flex: 1 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    width: TOOLBAR_BUTTON,
    height: TOOLBAR_BUTTON,
    borderRadius: TOOLBAR_BUTTON / 2,
    backgroundColor: COLORS.NEUTRAL0,
  },
  open: { gap: SPACING.SPACING_8, width: '100%', paddingHorizontal: SPACING.SPACING_12 },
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

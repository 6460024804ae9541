import { useState } from 'react'
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native'
import { Hashtags } from './Hashtags'

/**
 * A browser's field has one colour: the typed text is drawn over it, by the same measures, and the
 * field's own letters are clear.
 */
export function ParsedField({ value = '', style, ...rest }: TextInputProps) {
  const [scrolled, setScrolled] = useState(0)

  const follow = ({ target }: { target: unknown }) => {
    if (target instanceof HTMLTextAreaElement) setScrolled(target.scrollTop)
  }

  return (
    <View style={[styles.field, style]}>
      <View aria-hidden pointerEvents="none" style={[StyleSheet.absoluteFill, styles.letters]}>
        <Text style={[style, styles.text, { marginTop: -scrolled }]}>
          <Hashtags text={value} />
        </Text>
      </View>
      <TextInput {...rest} onScroll={follow} value={value} style={[style, styles.clear]} />
    </View>
  )
}

// A scroll bar would take room from the field's lines and not from those that are drawn.
const clearLetters = { color: 'transparent', caretColor: 'black', scrollbarWidth: 'none' }

// A field breaks its lines in this way, the page's other texts in another.
const fieldLines = { textWrap: 'wrap' }

const styles = StyleSheet.create({
  field: { padding: 0 },
  letters: { overflow: 'hidden' },
  text: { flexGrow: 0, flexShrink: 0, ...fieldLines },
  clear: clearLetters,
})

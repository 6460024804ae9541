import { useState } from 'react'
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native'
import { Hashtags } from './Hashtags'

/**
 * A browser's field has one colour: the typed text is drawn under it, by the same measures, and the
 * field's own letters are clear.
 */
export function ParsedField({ value = '', style, ...rest }: TextInputProps) {
  const [scrolled, setScrolled] = useState(0)

  const follow = ({ target }: { target: unknown }) => {
    if (target instanceof HTMLTextAreaElement) setScrolled(target.scrollTop)
  }

  return (
    <View style={[styles.field, style]}>
      <View style={[StyleSheet.absoluteFill, styles.under]}>
        <Text style={[style, styles.text, { marginTop: -scrolled }]}>
          <Hashtags text={value} />
        </Text>
      </View>
      <TextInput {...rest} onScroll={follow} value={value} style={[style, styles.clear]} />
    </View>
  )
}

const clearLetters = { color: 'transparent', caretColor: 'black' }

const styles = StyleSheet.create({
  field: { padding: 0 },
  under: { overflow: 'hidden' },
  text: { flexGrow: 0, flexShrink: 0 },
  clear: clearLetters,
})

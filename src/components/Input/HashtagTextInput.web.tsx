import { useState } from 'react'
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native'
import { TextWithHashtags } from './TextWithHashtags'

/**
 * A text field that shows hashtags in a different colour. Browsers support only one colour in a text field.
 * Therefore, the field's text is transparent, and a coloured copy is drawn on top.
 */
export function HashtagTextInput({ value = '', style, ...rest }: TextInputProps) {
  const [scrollTop, setScrollTop] = useState(0)

  const handleScroll = ({ target }: { target: unknown }) => {
    if (target instanceof HTMLTextAreaElement) setScrollTop(target.scrollTop)
  }

  return (
    <View style={[styles.field, style]}>
      <View aria-hidden pointerEvents="none" style={[StyleSheet.absoluteFill, styles.letters]}>
        <Text style={[style, styles.text, { marginTop: -scrollTop }]}>
          <TextWithHashtags text={value} />
        </Text>
      </View>
      <TextInput {...rest} onScroll={handleScroll} value={value} style={[style, styles.clear]} />
    </View>
  )
}

// Hides the scroll bar, because it would make the lines of the field shorter than those of the copy.
const transparentText = { color: 'transparent', caretColor: 'black', scrollbarWidth: 'none' }

// Makes the copy wrap its lines exactly like the text field.
const fieldLineWrap = { textWrap: 'wrap' }

const styles = StyleSheet.create({
  field: { padding: 0 },
  letters: { overflow: 'hidden' },
  text: { flexGrow: 0, flexShrink: 0, ...fieldLineWrap },
  clear: transparentText,
})

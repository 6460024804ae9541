import { useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { ButtonIcon } from '@/components/ButtonIcon/ButtonIcon'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { FONTS } from '@/core/constants/fonts'
import { useTranslate } from '@/core/translation/useTranslate'

interface InputToolbarProps {
  onSend: (text: string) => void
}

export function InputToolbar({ onSend }: InputToolbarProps) {
  const { t } = useTranslate()
  const [text, setText] = useState('')

  const send = () => {
    onSend(text)
    setText('')
  }

  return (
    <View style={styles.bar}>
      <TextInput
        value={text}
        onChangeText={setText}
        placeholder={t('chat.placeholderChatInput')}
        style={styles.text}
      />
      <ButtonIcon
        name="send"
        size={25}
        color={text ? COLORS.PRIMARY50 : COLORS.NEUTRAL60}
        onPress={send}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
  text: { flex: 1, fontFamily: FONTS.FAMILY.REGULAR, fontSize: FONTS.SIZE.body1 },
})

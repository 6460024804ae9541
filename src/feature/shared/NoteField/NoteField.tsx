/*
 * Wraps ParsedInput as a multi-line note field with translated texts and a length limit. It keeps
 * no copy of the note: the parent owns the text and must pass each change back through the note
 * prop.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { ParsedInput } from '@/components/ParsedInput/ParsedInput'
import { useTranslate } from '@/core/translation/useTranslate'

const MAX_NOTE_LENGTH = 200

interface NoteFieldProps {
  note: string
  onChangeNote: (note: string) => void
  onFocus?: () => void
  style?: StyleProp<ViewStyle>
}

/** The field for a transaction's note, which can contain hashtags. */
export function NoteField({ note, onChangeNote, onFocus, style }: NoteFieldProps) {
  const { t } = useTranslate()

  // Clearing reports an empty note through onChangeNote, so the parent handles it like any other
  // edit.
  return (
    <ParsedInput
      type="textarea"
      label={t('transactionCRUD.note')}
      placeholder={t('transactionCRUD.placeholderNote')}
      autoCapitalize="sentences"
      maxLength={MAX_NOTE_LENGTH}
      value={note}
      onChangeText={onChangeNote}
      clearValue={() => onChangeNote('')}
      onFocus={onFocus}
      style={style}
    />
  )
}

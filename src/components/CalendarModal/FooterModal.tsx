/*
 * Shows the cancel and done buttons below the calendar and passes their presses to the parent.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'

interface FooterModalProps {
  /**
   * `CalendarModal` passes its `onCancel` here, so this button does the same as pressing the
   * backdrop.
   */
  close: () => void
  onDone: () => void
}

export function FooterModal({ close, onDone }: FooterModalProps) {
  const { t } = useTranslate()

  return (
    <View style={styles.row}>
      <Button secondary label={t('modal.calendar.cancel')} onPress={close} style={styles.button} />
      <Button label={t('modal.calendar.done')} onPress={onDone} style={styles.button} />
    </View>
  )
}

/**
 * Both buttons use `flex: 1`, so they stay equally wide whatever the length of their translated
 * labels.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_16,
    paddingTop: SPACING.SPACING_12,
  },
  button: { flex: 1 },
})

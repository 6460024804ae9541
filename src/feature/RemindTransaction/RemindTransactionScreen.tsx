/*
 * Draws the reminder switch and two fields, for the time and the frequency. State and actions come
 * from useRemindTransaction, and pressing a field opens a bottom sheet instead of editing in
 * place.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { PickerField } from '@/components/PickerField/PickerField'
import { RemindToggle } from '@/components/RemindToggle/RemindToggle'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { COLORS, COLUMN, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useRemindTransaction } from './useRemindTransaction'

/** Lets the user schedule a reminder to record transactions. */
export function RemindTransactionScreen() {
  const { t } = useTranslate()
  const reminder = useRemindTransaction()

  // The comparison is with undefined because false is a valid loaded value, for a reminder that is
  // turned off. Without a value, isLoading separates waiting from a failed load, which offers a
  // retry.
  if (reminder.isReminded === undefined) {
    return reminder.isLoading ? <Skeleton.SimpleList /> : <LoadFailure onRetry={reminder.load} />
  }
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.column}>
      <RemindToggle value={reminder.isReminded} onChange={reminder.onChangeRemind} />
      <View>
        <PickerField
          label={t('notification.remindAt')}
          value={reminder.timeSelected}
          icon="dropdown_down"
          onPress={reminder.handleChooseTime}
        />
        <PickerField
          label={t('notification.frequency')}
          isLabelHidden
          value={reminder.frequencySelected}
          icon="dropdown_down"
          onPress={reminder.handleChooseFrequency}
        />
      </View>
    </ScrollView>
  )
}

/**
 * Gap and padding belong to the content container, so they scroll with the fields, while the
 * background fills the whole screen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  column: {
    ...COLUMN.PAGE,
    gap: SPACING.SPACING_16,
    padding: SPACING.SPACING_16,
  },
})

/*
 * Draws one card for each kind of notification from the values and navigation callbacks of
 * `useNotification`. The reminder card gets a finished label and off flag from the hook, while the
 * two cards for accounts start from plain booleans that `noticeStatus` turns into the same pair of
 * props. Pressing a card only navigates, so no setting is changed here.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { COLORS, COLUMN, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { remindedStatus } from '@/core/utils/labels'
import { useNotification } from './useNotification'
import { NotificationItem } from './widget/NotificationItem'

/** Lists the types of notifications, such as reminders, with their current settings. */
export function NotificationScreen() {
  const { t } = useTranslate()
  const notification = useNotification()
  const { tutorialsStatus, updateStatus } = notification

  // Keeps "not loaded" apart from "off": without a value there is no label, and the card then
  // leaves its status area blank. `isStatusOff` is true for both undefined and false, which
  // doesn't show while loading because the card colors the background only when it has a label.
  const noticeStatus = (isOn?: boolean) => ({
    statusLabel: isOn === undefined ? undefined : remindedStatus(isOn, { t }),
    isStatusOff: !isOn,
  })

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.column}>
      <NotificationItem
        label={t('notification.remindTransactionLabel')}
        description={t('notification.remindTransactionDescription')}
        statusLabel={notification.remindAddTransactionLabel}
        isStatusOff={notification.remindAddTransactionStatus}
        onPress={notification.goToRemindAddingTransaction}
      />
      {/* The server sends the other notifications, but only to accounts. */}
      {!notification.isGuest && (
        <>
          <NotificationItem
            label={t('notification.tutorialLabel')}
            description={t('notification.tutorialDescription')}
            {...noticeStatus(tutorialsStatus)}
            onPress={notification.goToTutorials}
          />
          <NotificationItem
            label={t('notification.updateLabel')}
            description={t('notification.updateDescription')}
            {...noticeStatus(updateStatus)}
            onPress={notification.goToUpdates}
          />
        </>
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  column: {
    ...COLUMN.PAGE,
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_16,
  },
})

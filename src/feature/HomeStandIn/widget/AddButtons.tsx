/*
 * Shows two buttons that open the transaction form. The first is for an expense; the second sends
 * money in a group and adds income in any other profile. Both go through `open`, which checks
 * membership first, and the params tell the form what to record.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { SPACING } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import type { TransactionFormParams } from '@/core/navigation/routeParams'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'

/** Opens the form for what can be recorded in the selected profile. */
export function AddButtons() {
  const { t } = useTranslate()
  // With no profile selected this is false, so the buttons of a personal profile appear.
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const { isUserNotInProfile } = useRole()
  const { openLeavedRemovedModal } = useDeactivatedProfile()

  // A user who is no longer in the profile gets an explaining modal in place of the form. A new
  // button must call this and not `navigate`, or it would skip the check.
  const open = (params: TransactionFormParams) =>
    isUserNotInProfile
      ? openLeavedRemovedModal()
      : navigate(MAIN_BOTTOM_TAB_ROUTE.TRANSACTION_CRUD, params)

  // Spreading `false` adds no keys, so outside a group the expense params are just `{ isIncome:
  // false }`, with `isExpenseGroup` absent.
  return (
    <View style={styles.row}>
      <Button
        label={t('transactionCRUD.addExpense')}
        onPress={() => open({ isIncome: false, ...(isGroup && { isExpenseGroup: true }) })}
        style={styles.button}
      />
      {isGroup ? (
        <Button
          secondary
          label={t('transactionCRUD.sendMoney')}
          onPress={() => open({ isSendMoney: true })}
          style={styles.button}
        />
      ) : (
        <Button
          secondary
          label={t('transactionCRUD.addIncome')}
          onPress={() => open({ isIncome: true })}
          style={styles.button}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.SPACING_8, width: '100%' },
  button: { flex: 1, paddingHorizontal: SPACING.SPACING_8 },
})

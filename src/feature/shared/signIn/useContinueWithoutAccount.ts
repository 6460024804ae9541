import { ModalProviderService } from '@/components/overlays/references'
import { useRealm } from '@/core/database/RealmProvider'
import { useTranslate } from '@/core/translation/useTranslate'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'
import { hasAccountsLedger } from '@/data/user/handOverGuest'

/**
 * Starts as a guest. That empties a device which is an account's, so it is asked for first: who has
 * just handed a guest's ledger over to an account may press this button out of habit.
 */
export function useContinueWithoutAccount() {
  const { t } = useTranslate()
  const realm = useRealm()
  const { loginWithoutAccount } = useAuthByDDP()

  const ask = () =>
    ModalProviderService.show({
      iconName: 'warning',
      title: t('authentication.signIn.keepRecords'),
      content: t('menu.trialSignOutContent'),
      customButtonsLayout: {
        direction: 'column',
        buttons: [
          {
            labelButton: t('authentication.common.continueWithoutAccount'),
            typeButton: 'danger',
            onPressButton: loginWithoutAccount,
          },
          {
            labelButton: t('button.cancel'),
            typeButton: 'secondary',
            onPressButton: ModalProviderService.close,
          },
        ],
      },
    })

  return () => (hasAccountsLedger(realm) ? ask() : loginWithoutAccount())
}

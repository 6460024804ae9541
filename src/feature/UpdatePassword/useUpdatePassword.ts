/*
 * Supplies the password form with its values, schema and submit handler, and decides where the
 * user goes afterwards. The handler sends the route's token with the new password. Without an auth
 * response it stops, after offering a new link if the old one is outdated. With one it shows a
 * toast, waits, and then leaves the screen by a route that depends on the role and on the
 * navigation stack shown.
 */
import { object } from 'yup'
import { ModalProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { ValidationSchemas } from '@/components/validation/ValidationSchemas'
import { isMainStackShown } from '@/core/navigation/isMainStackShown'
import { navigate, navigateReplace } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useRole } from '@/core/session/useRole'
import { useSignOut } from '@/core/session/useSignOut'
import { useTranslate } from '@/core/translation/useTranslate'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'

const initialValues = { newPassword: '', confirmPassword: '' }

/**
 * The confirmation rule refers to the other field by its name as a string, so renaming newPassword
 * means changing it here, in the initial values and in the submit handler.
 */
const validationSchema = object({
  newPassword: ValidationSchemas.commonPassword().defined(),
  confirmPassword: ValidationSchemas.requiredPassword('newPassword'),
})

/** Milliseconds before the screen closes, so that the user can read the toast. */
const TOAST_TIME = 1000

const goToLogin = () => navigateReplace(AUTHENTICATE_ROUTE.SIGN_IN)

function requestNewLink() {
  if (isMainStackShown()) {
    navigateReplace(AUTHENTICATE_ROUTE.PASSWORD_RECOVERY)
    return
  }
  // Opens the sign-in first, so that the user can go back to it.
  goToLogin()
  navigate(AUTHENTICATE_ROUTE.PASSWORD_RECOVERY)
}

export function useUpdatePassword() {
  const { t } = useTranslate()
  const { meteorToken } = useRouteParams<'UPDATE_PASSWORD' | 'MAIN_UPDATE_PASS'>()
  const { resetPassword, configSyncTrialUser } = useAuthByDDP()
  const { onSignOut } = useSignOut()
  const { role } = useRole()

  const offerNewLink = () =>
    ModalProviderService.show({
      iconName: 'warning',
      title: t('modal.linkOutdated'),
      content: t('modal.linkOutdatedContent'),
      labelButtonNo: t('button.cancel'),
      labelButtonYes: t('button.getNewLink'),
      onPressYes: requestNewLink,
    })

  // Takes only newPassword from the form values; confirmPassword exists for the validation and is
  // not sent.
  async function onUpdatePassword({ newPassword }: typeof initialValues) {
    const { authResponse, isLinkOutdated } = await resetPassword(meteorToken, newPassword)
    // Showing the modal does not end the function. The check for authResponse on the next line
    // does, so nothing below runs without a response.
    if (isLinkOutdated) offerNewLink()
    if (!authResponse) return
    showToast({ type: 'success', text1: t('toast.updatePassSuccess') })
    await new Promise((resolve) => setTimeout(resolve, TOAST_TIME))

    // The trial check comes first, so a trial user goes to synchronization even while the main
    // stack is shown. The response is handed to configSyncTrialUser before that screen opens.
    if (role().isTrial) {
      configSyncTrialUser(authResponse)
      navigateReplace(MAIN_BOTTOM_TAB_ROUTE.MAIN_SYNCHRONIZATION)
    } else if (isMainStackShown()) {
      await onSignOut()
    } else {
      goToLogin()
    }
  }

  return { initialValues, validationSchema, onUpdatePassword, goToLogin }
}

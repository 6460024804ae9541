/*
 * Provides the rules and actions behind the password form. Submitting takes one of two paths, by
 * the route's isSetPassword: changing an existing password or setting the first one. Both report
 * success with a toast and then leave the screen, while a rejected old password becomes state that
 * the form shows at its field. The way to password recovery leads through signing out.
 */
import { StackActions, useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { object, string } from 'yup'
import { ModalProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { ValidationSchemas } from '@/components/validation/ValidationSchemas'
import { DeviceScale } from '@/core/constants'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useSignOut } from '@/core/session/useSignOut'
import { useAppSelector } from '@/core/store/hooks'
import { getAccessToken } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { useUserByDDP } from '@/data/user/useUserByDDP'

const initialValues = { oldPassword: '', newPassword: '', reEnterPassword: '' }

/**
 * The old password may be any string, even an empty one. Its field is hidden when a first password
 * is set, and a stricter rule would then block the form with an error nobody can see.
 */
const validationSchema = object({
  oldPassword: string().defined(),
  newPassword: ValidationSchemas.commonPassword().defined(),
  reEnterPassword: ValidationSchemas.requiredPassword('newPassword'),
})

export function useChangePassword() {
  const { t } = useTranslate()
  const navigation = useNavigation()
  const { isSetPassword } = useRouteParams<'CHANGE_PASSWORD'>()
  const accessToken = useAppSelector(getAccessToken)
  const { changePassword, setPassword } = useUserByDDP()
  const { onSignOut, navigateAfterSignOut } = useSignOut()
  const { goBackAfterTimeOut } = useCommonFunction()
  const [isOldPassNotCorrect, setIsOldPassNotCorrect] = useState(false)

  /**
   * Returns to the account settings. On a tablet, they may be in a panel with its own navigator.
   */
  async function leaveScreen() {
    // Do nothing if the user has opened another screen during the request.
    if (!navigation.isFocused()) return
    if (DeviceScale.isTablet()) {
      // Goes back to the settings by name, so it does not depend on how many screens lie on top of
      // them.
      navigation.dispatch(StackActions.popTo(MAIN_BOTTOM_TAB_ROUTE.ACCOUNT_SETTINGS))
    } else {
      await goBackAfterTimeOut()
    }
  }

  async function submitChange(oldPass: string, newPass: string) {
    // Compared here, before any request. The schema does not cover this case, so the form counts
    // as complete until it is submitted.
    if (oldPass === newPass) {
      showToast({ type: 'error', text1: t('error.oldAndNewPassIsSame') })
      return
    }
    const { success, isOldPassDontCorrect } = await changePassword({ oldPass, newPass })
    if (success) {
      // Shown before leaving, so the user learns of the success even if leaveScreen does nothing
      // because another screen is open.
      showToast({ type: 'success', text1: t('toast.changePassSuccess') })
      await leaveScreen()
    } else if (isOldPassDontCorrect) {
      // Shown at the field instead of in a toast, and kept until the old password is edited.
      setIsOldPassNotCorrect(true)
    } else {
      showToast({ type: 'error', text1: t('toast.internal') })
    }
  }

  async function submitFirstPassword(password: string) {
    // The request carries the token from the store, as there is no old password to send with it.
    const { success } = await setPassword({ userToken: accessToken ?? '', password })
    if (!success) return
    showToast({ type: 'success', text1: t('toast.setPassSuccess') })
    await leaveScreen()
  }

  const gotoResetPassword = () =>
    ModalProviderService.show({
      iconName: 'warning',
      title: t('modal.requireSignOut'),
      labelButtonNo: t('menu.cancel'),
      labelButtonYes: t('menu.yes'),
      typeButtonYesProps: 'danger',
      // Runs only after the user confirms, because recovery belongs to the routes for signed-out
      // users.
      onPressYes: () => {
        onSignOut()
        navigateAfterSignOut(AUTHENTICATE_ROUTE.PASSWORD_RECOVERY)
      },
    })

  return {
    initialValues,
    validationSchema,
    isSetPassword,
    // The form passes all its values, but reEnterPassword is left out here: the schema has already
    // used it.
    onChangeOrSetPassword: ({ oldPassword, newPassword }: typeof initialValues) =>
      isSetPassword ? submitFirstPassword(newPassword) : submitChange(oldPassword, newPassword),
    isOldPassNotCorrect,
    onChangeOldPasswordInput: () => setIsOldPassNotCorrect(false),
    gotoResetPassword,
  }
}

import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { object } from 'yup'
import { showToast } from '@/components/ToastMessage/showToast'
import { ValidationSchemas } from '@/components/validation/ValidationSchemas'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'

const initialValues = { email: '' }
const validationSchema = object({ email: ValidationSchemas.email().trim().lowercase() })

/** Milliseconds before the toast appears. The previous screen must be visible first. */
const TOAST_DELAY = 400

const normalizeAddress = (address?: string | null) => address?.trim().toLowerCase()

/** Validates an email address and invites its owner to the selected profile. */
export function useAddPartner() {
  const { t } = useTranslate()
  const navigation = useNavigation()
  const { familyMembers = [] } = useRouteParams<'ADD_PARTNER'>()
  const profile = useAppSelector(getSelectedAccountProfile)
  const { addAccountProfilePartner } = useAccountProfileAPI()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  const { delay } = useCommonFunction()
  const [refusedAddress, setRefusedAddress] = useState('')

  /** The form has already trimmed `address` and converted it to lower case. */
  async function onShareEmail({ email: address }: typeof initialValues) {
    if (profile?.isUserNotInProfile) return openLeavedRemovedModal()
    if (familyMembers.some(({ emailAddress }) => normalizeAddress(emailAddress) === address)) {
      setRefusedAddress(address)
      return
    }
    if (!(await addAccountProfilePartner(address))) return
    // The user may have left the screen during the request.
    if (navigation.isFocused()) navigation.goBack()
    delay(
      () => showToast({ type: 'success', text1: t('profileSharing.sharePartnerSuccessMsg') }),
      TOAST_DELAY,
    )
  }

  const isFamily = profile?.profileType === 'FAMILY'
  const duplicateMessage = t(
    isFamily ? 'profileSharing.existedFamilyEmail' : 'profileSharing.existedGroupEmail',
  )

  return {
    initialValues,
    validationSchema,
    onShareEmail,
    errorMessage: refusedAddress && duplicateMessage,
    /** Clears the error message, unless the field still contains the rejected address. */
    onLeaveField(text: string) {
      if (normalizeAddress(text) !== refusedAddress) setRefusedAddress('')
    },
  }
}

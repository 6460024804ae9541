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

/** The toast comes when the screen beneath is there. */
const SCREEN_TIME = 400

const toKey = (address?: string | null) => address?.trim().toLowerCase()

/** Invites somebody to the selected profile. */
export function useAddPartner() {
  const { t } = useTranslate()
  const navigation = useNavigation()
  const { familyMembers = [] } = useRouteParams<'ADD_PARTNER'>()
  const profile = useAppSelector(getSelectedAccountProfile)
  const { addAccountProfilePartner } = useAccountProfileAPI()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  const { delay } = useCommonFunction()
  const [refusedAddress, setRefusedAddress] = useState('')

  /** Called with the address as the rules have cleaned it. */
  async function onShareEmail({ email: address }: typeof initialValues) {
    if (profile?.isUserNotInProfile) return openLeavedRemovedModal()
    if (familyMembers.some(({ emailAddress }) => toKey(emailAddress) === address)) {
      setRefusedAddress(address)
      return
    }
    if (!(await addAccountProfilePartner(address))) return
    // After a long wait it may have been left already.
    if (navigation.isFocused()) navigation.goBack()
    delay(
      () => showToast({ type: 'success', text1: t('profileSharing.sharePartnerSuccessMsg') }),
      SCREEN_TIME,
    )
  }

  const isFamily = profile?.profileType === 'FAMILY'
  const refusal = t(
    isFamily ? 'profileSharing.existedFamilyEmail' : 'profileSharing.existedGroupEmail',
  )

  return {
    initialValues,
    validationSchema,
    onShareEmail,
    errorMessage: refusedAddress && refusal,
    /** Called when the field is left, which sending it does as well. */
    onLeaveField(text: string) {
      if (toKey(text) !== refusedAddress) setRefusedAddress('')
    },
  }
}

import { LoadingProvider } from '@/components/LoadingProvider/LoadingProvider'
import { ModalProvider } from '@/components/ModalProvider/ModalProvider'
import { ToastMessage } from '@/components/ToastMessage/ToastMessage'
import { UpdateRequiredPopup } from '@/feature/ForceUpdate/UpdateRequiredPopup'
import { TermsPrivacyProvider } from '@/feature/TermsPrivacy/TermsPrivacyProvider'
import { useRecordsCare } from './useRecordsCare'
import { useSignedInApp } from './useSignedInApp'
import { useStorageNotice } from './useStorageNotice'

/** The overlays that any screen can open. They stay mounted, and later ones cover earlier ones. */
export function Overlays() {
  useStorageNotice()
  useRecordsCare()
  const signedInApp = useSignedInApp()

  return (
    <>
      <LoadingProvider />
      <ToastMessage />
      <ModalProvider />
      <TermsPrivacyProvider />
      {signedInApp && <signedInApp.SignedInOverlays />}
      <UpdateRequiredPopup />
    </>
  )
}

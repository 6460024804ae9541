import { LoadingProvider } from '@/components/LoadingProvider/LoadingProvider'
import { ModalProvider } from '@/components/ModalProvider/ModalProvider'
import { ToastMessage } from '@/components/ToastMessage/ToastMessage'
import { TermsPrivacyProvider } from '@/feature/TermsPrivacy/TermsPrivacyProvider'
import { useRecordsCare } from './useRecordsCare'
import { useSignedInApp } from './useSignedInApp'
import { useStorageNotice } from './useStorageNotice'

/** The hosts of the app-wide overlays, mounted for good: each draws above the ones before it. */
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
    </>
  )
}

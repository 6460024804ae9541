/*
 * Runs the storage and database hooks for the whole app and stacks its shared overlays.
 * `Navigation` renders it beside the navigator, not inside a screen, so the overlays stay mounted
 * while screens change.
 */
import { LoadingProvider } from '@/components/LoadingProvider/LoadingProvider'
import { ModalProvider } from '@/components/ModalProvider/ModalProvider'
import { ToastMessage } from '@/components/ToastMessage/ToastMessage'
import { UpdateRequiredPopup } from '@/feature/ForceUpdate/UpdateRequiredPopup'
import { TermsPrivacyProvider } from '@/feature/TermsPrivacy/TermsPrivacyProvider'
import { useDatabaseMaintenance } from './useDatabaseMaintenance'
import { useSignedInApp } from './useSignedInApp'
import { useStorageWarnings } from './useStorageWarnings'

/** The dialogs, sheets and messages that any screen can open. Later ones in this list cover earlier ones. */
export function Overlays() {
  useStorageWarnings()
  useDatabaseMaintenance()
  // May still be empty. Then only the overlays for signed-in users are left out, and the others
  // work without waiting for them.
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

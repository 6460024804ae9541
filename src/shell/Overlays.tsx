import { Fragment } from 'react'
import { BottomSheetProvider } from '@/components/BottomSheetProvider/BottomSheetProvider'
import { LoadingProvider } from '@/components/LoadingProvider/LoadingProvider'
import { ModalProvider } from '@/components/ModalProvider/ModalProvider'
import { ToastMessage } from '@/components/ToastMessage/ToastMessage'
import { VoiceChatTutorial } from '@/components/VoiceChatTutorial/VoiceChatTutorial'
import { useAppSelector } from '@/core/store/hooks'
import { getAccessToken } from '@/core/store/selectors/user'
import { ModalAccountProfileProvider } from '@/feature/ProfileChooser/ModalAccountProfileProvider'
import { TermsPrivacyProvider } from '@/feature/TermsPrivacy/TermsPrivacyProvider'
import { TransactionCRUDProvider } from '@/feature/TransactionCRUD/TransactionCRUDProvider'
import { sheetPanels } from './sheetPanels'
import { useRecordsCare } from './useRecordsCare'
import { useStorageNotice } from './useStorageNotice'

/** The hosts of the app-wide overlays, mounted for good: each draws above the ones before it. */
export function Overlays() {
  useStorageNotice()
  useRecordsCare()
  const session = useAppSelector(getAccessToken)

  return (
    <>
      <LoadingProvider />
      <ToastMessage />
      <ModalProvider />
      <TermsPrivacyProvider />
      {/* What was open when a session ended belongs to who was signed in. */}
      <Fragment key={session}>
        <ModalAccountProfileProvider />
        <TransactionCRUDProvider />
        <BottomSheetProvider panels={sheetPanels} />
      </Fragment>
      <VoiceChatTutorial />
    </>
  )
}

import { Fragment } from 'react'
import { BottomSheetProvider } from '@/components/BottomSheetProvider/BottomSheetProvider'
import { VoiceChatTutorial } from '@/components/VoiceChatTutorial/VoiceChatTutorial'
import { useAppSelector } from '@/core/store/hooks'
import { getAccessToken } from '@/core/store/selectors/user'
import { ModalAccountProfileProvider } from '@/feature/ProfileChooser/ModalAccountProfileProvider'
import { TransactionCRUDProvider } from '@/feature/TransactionCRUD/TransactionCRUDProvider'
import { sheetPanels } from './sheetPanels'

/** The dialogs and forms that only signed-in users can open. */
export function SignedInOverlays() {
  const session = useAppSelector(getAccessToken)

  return (
    <>
      {/* When the session ends, the new key closes all overlays, so that the next user does not see them. */}
      <Fragment key={session}>
        <ModalAccountProfileProvider />
        <TransactionCRUDProvider />
        <BottomSheetProvider panels={sheetPanels} />
      </Fragment>
      <VoiceChatTutorial />
    </>
  )
}

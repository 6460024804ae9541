import { Fragment } from 'react'
import { BottomSheetProvider } from '@/components/BottomSheetProvider/BottomSheetProvider'
import { VoiceChatTutorial } from '@/components/VoiceChatTutorial/VoiceChatTutorial'
import { useAppSelector } from '@/core/store/hooks'
import { getAccessToken } from '@/core/store/selectors/user'
import { ModalAccountProfileProvider } from '@/feature/ProfileChooser/ModalAccountProfileProvider'
import { TransactionCRUDProvider } from '@/feature/TransactionCRUD/TransactionCRUDProvider'
import { sheetPanels } from './sheetPanels'

/** The hosts of the overlays that only the signed-in app opens. */
export function SignedInOverlays() {
  const session = useAppSelector(getAccessToken)

  return (
    <>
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

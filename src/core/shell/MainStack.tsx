import { InstructionsForUse } from '@/components/InstructionsForUse/InstructionsForUse'
import { ChatProvider } from '@/feature/Chat/ChatProvider'
import { PinPageProvider } from '@/feature/PinPage/PinPageProvider'
import { CoverUnderChatScreen } from './CoverUnderChatScreen'
import { AppStack } from './stacks/AppStack'

/** The signed-in app with what lies over all of its screens; a later sibling lies above an earlier one. */
export function MainStack() {
  return (
    <>
      <AppStack />
      <PinPageProvider />
      <CoverUnderChatScreen />
      <ChatProvider />
      <InstructionsForUse />
    </>
  )
}

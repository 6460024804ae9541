/*
 * Mounts the two tutorials and opens each with a button, through a shared reference instead of a
 * state of its own.
 */
import { Button } from '@/components/Button/Button'
import { InstructionsForUseRef, VoiceChatTutorialService } from '@/components/overlays/references'
import { InstructionsForUse, VoiceChatTutorial } from '@/shell/sharedComponents'
import { SampleStoreProvider } from '../SampleStoreProvider'

export default function CoachMarks() {
  // The tutorials are mounted beside the buttons. If `InstructionsForUseRef` is still empty, the
  // press does nothing.
  return (
    <SampleStoreProvider>
      <VoiceChatTutorial />
      <InstructionsForUse />
      <Button secondary label="Microphone" onPress={() => VoiceChatTutorialService.show()} />
      <Button secondary label="Home screen" onPress={() => InstructionsForUseRef.current?.show()} />
    </SampleStoreProvider>
  )
}

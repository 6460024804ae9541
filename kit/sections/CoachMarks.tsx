import { Button } from '@/components/Button/Button'
import { InstructionsForUse } from '@/components/InstructionsForUse/InstructionsForUse'
import { InstructionsForUseRef, VoiceChatTutorialService } from '@/components/overlays/references'
import { VoiceChatTutorial } from '@/components/VoiceChatTutorial/VoiceChatTutorial'
import { SampleSession } from '../SampleSession'

export default function CoachMarks() {
  return (
    <SampleSession>
      <VoiceChatTutorial />
      <InstructionsForUse />
      <Button secondary label="Microphone" onPress={() => VoiceChatTutorialService.show()} />
      <Button secondary label="Home screen" onPress={() => InstructionsForUseRef.current?.show()} />
    </SampleSession>
  )
}

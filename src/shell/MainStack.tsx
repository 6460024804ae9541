/*
 * Keeps track of whether the chat is open and shares that between `ChatProvider`, which can change
 * it, and the wrapper around the app's screens, which gets `hiddenContentProps` meanwhile. The
 * overlays are siblings of that wrapper, so its props do not reach them.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { InstructionsForUse } from '@/components/InstructionsForUse/InstructionsForUse'
import { hiddenContentProps } from '@/components/StepPager/hiddenContentProps'
import { ChatProvider } from '@/feature/Chat/ChatProvider'
import { PinPageProvider } from '@/feature/PinPage/PinPageProvider'
import { CoverUnderChatScreen } from './CoverUnderChatScreen'
import { AppStack } from './stacks/AppStack'

/** The screens of the signed-in app, and the overlays that cover them. */
export function MainStack() {
  const [isChatOpen, setIsChatOpen] = useState(false)

  // While the chat is closed, the spread receives `false` and adds no props. `AppStack` stays
  // mounted either way, so it keeps its navigation state.
  return (
    <>
      <View {...(isChatOpen && hiddenContentProps)} style={styles.app}>
        <AppStack />
      </View>
      <PinPageProvider />
      <CoverUnderChatScreen />
      <ChatProvider isOpen={isChatOpen} setIsOpen={setIsChatOpen} />
      <InstructionsForUse />
    </>
  )
}

const styles = StyleSheet.create({ app: { flex: 1 } })

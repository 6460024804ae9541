/*
 * Shows the chat in a framed window, for a guest in the app's own store instead of the sample
 * store.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { COLORS } from '@/core/constants/colors'
import { SCREEN_HEIGHT } from '@/core/constants/deviceScale'
import { ChatProvider } from '@/shell/sharedComponents'
import { GuestSession } from '../GuestSession'
import { Specimen } from '../Specimen'

export default function Chat() {
  // Starts open. The chat receives the setter and can close itself, and the button opens it again.
  const [isOpen, setIsOpen] = useState(true)

  return (
    <GuestSession>
      <Specimen name="chat of a guest, which works without a server">
        <Button secondary textType="h6" label="Open" onPress={() => setIsOpen(true)} />
        <View style={styles.window}>
          <ChatProvider isOpen={isOpen} setIsOpen={setIsOpen} />
        </View>
      </Specimen>
    </GuestSession>
  )
}

/**
 * Clips the chat to a frame of 80% of the screen height.
 */
const styles = StyleSheet.create({
  window: {
    overflow: 'hidden',
    height: SCREEN_HEIGHT * 0.8,
    borderWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
})

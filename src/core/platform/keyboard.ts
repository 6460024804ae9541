import { useEffect } from 'react'
import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller'

const { SOFT_INPUT_ADJUST_PAN, SOFT_INPUT_ADJUST_RESIZE } = AndroidSoftInputModes

/** How many shown views make room for the keyboard themselves. */
let roomMakers = 0

// The library sets a mode of its own as each of its views comes and goes, also under one that is still
// shown. It does so in the same turn, and the last word counts.
const chooseMode = () =>
  queueMicrotask(() =>
    KeyboardController.setInputMode(
      roomMakers > 0 ? SOFT_INPUT_ADJUST_RESIZE : SOFT_INPUT_ADJUST_PAN,
    ),
  )

/**
 * For what keeps its content clear of the keyboard: as long as one such view is shown, Android leaves the
 * window where it is. Otherwise the window slides up as a whole. Elsewhere this does nothing.
 */
export function useRoomForKeyboard(makesRoom: boolean) {
  useEffect(() => {
    const share = makesRoom ? 1 : 0
    roomMakers += share
    chooseMode()
    return () => {
      roomMakers -= share
      chooseMode()
    }
  }, [makesRoom])
}

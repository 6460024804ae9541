import { act } from '@testing-library/react-native'

/** The number of event loop turns to wait for. Each can start the next step of a chain of callbacks. */
const TURN_COUNT = 20

/** Waits until all pending callbacks have run. Use this before asserting that something does not happen. */
export const flushCallbacks = () =>
  act(async () => {
    for (let turn = 0; turn < TURN_COUNT; turn++)
      await new Promise((resolve) => setTimeout(resolve))
  })

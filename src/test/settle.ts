import { act } from '@testing-library/react-native'

/** So many things may follow one from the other, each in a turn of its own. */
const TURNS = 20

/** Lets everything happen that waits for nothing but its turn: then what has not happened never will. */
export const settle = () =>
  act(async () => {
    for (let turn = 0; turn < TURNS; turn++) await new Promise((resolve) => setTimeout(resolve))
  })

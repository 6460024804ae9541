import { useReducedMotion } from 'react-native-reanimated'

/** Whether the person asked the system for less motion, read once. */
// biome-ignore lint/correctness/useHookAtTopLevel: it gives a constant, whatever its name says
export const isMotionReduced = useReducedMotion()

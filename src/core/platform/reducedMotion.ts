import { useReducedMotion } from 'react-native-reanimated'

/** Whether the user has enabled "reduce motion" in the system settings. Read only once at startup. */
// biome-ignore lint/correctness/useHookAtTopLevel: it returns a constant and uses no React state
export const isMotionReduced = useReducedMotion()

import { use } from 'react'
import { BackPressesOfModal } from '@/core/platform/backPresses'
import { OneControl } from './OneControl'
import { isSecondTap } from './secondTap'

/** Returns a function that checks whether a press is an unwanted second tap. See `isSecondTap`. */
export function useIsSecondTap(control?: unknown) {
  const modal = use(BackPressesOfModal)
  const group = use(OneControl) ?? control
  return (press: Parameters<typeof isSecondTap>[0]) => isSecondTap(press, modal, group)
}

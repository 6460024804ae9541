import { use } from 'react'
import { BackPressesOfModal } from '@/core/platform/backPresses'
import { OneControl } from './OneControl'
import { isSecondTap } from './secondTap'

/** Tells whether a press of the control was meant for what was there before. */
export function useIsSecondTap(control?: unknown) {
  const modal = use(BackPressesOfModal)
  const group = use(OneControl) ?? control
  return (press: Parameters<typeof isSecondTap>[0]) => isSecondTap(press, modal, group)
}

import { useEffect, useEffectEvent, useRef } from 'react'
import { startTimer } from '@/core/platform/backgroundTimer'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getIsDisableChatInput } from '@/core/store/selectors/chat'
import { disableChatInput } from '@/core/store/slices/chat'

/** In milliseconds. After this time, a card that the user ignores no longer locks the composer. */
const MAX_IDLE_TIME = 120_000

interface ComposerLockOptions {
  /** Called when the composer is unlocked because the user has not used the card. */
  onCancel?: () => void
  /** Whether to start the timer when the composer is locked. */
  inactiveTimerEnable?: boolean
}

/** Unlocks the composer if the user does not use the card that has locked it. */
export function useHandleChatToolBar({
  onCancel,
  inactiveTimerEnable = false,
}: ComposerLockOptions = {}) {
  const dispatch = useAppDispatch()
  const isDisableChatInput = useAppSelector(getIsDisableChatInput)
  const accountProfileId = useAppSelector(getSelectedAccountProfileId)
  const stopTimer = useRef<() => void>(undefined)

  const clearTimeOut = () => {
    stopTimer.current?.()
    stopTimer.current = undefined
  }
  const onActiveChatInput = () => {
    dispatch(disableChatInput(false))
    onCancel?.()
    clearTimeOut()
  }
  const handleTimeout = useEffectEvent(onActiveChatInput)
  /** Restarts the timer. Call this for each choice that the user makes on the card. */
  const onStartTimer = () => {
    clearTimeOut()
    stopTimer.current = startTimer(MAX_IDLE_TIME, () => handleTimeout())
  }

  const startIfLocked = useEffectEvent(() => {
    if (isDisableChatInput) onStartTimer()
  })
  const stop = useEffectEvent(clearTimeOut)
  // biome-ignore lint/correctness/useExhaustiveDependencies: starts when the composer is locked
  useEffect(() => {
    if (!inactiveTimerEnable) return
    startIfLocked()
    return () => stop()
  }, [inactiveTimerEnable, isDisableChatInput])

  const unlockForNewProfile = useEffectEvent(() => {
    if (accountProfileId === -1 || !stopTimer.current || !isDisableChatInput) return
    dispatch(disableChatInput(false))
    clearTimeOut()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the profile changes
  useEffect(() => unlockForNewProfile(), [accountProfileId])

  return { onStartTimer }
}

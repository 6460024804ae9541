import { useEffect, useEffectEvent, useRef } from 'react'
import { startTimer } from '@/core/platform/backgroundTimer'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getIsDisableChatInput } from '@/core/store/selectors/chat'
import { disableChatInput } from '@/core/store/slices/chat'

/** A card that nobody has touched for so long gives the chat its composer back. */
const PATIENCE = 120_000

interface Options {
  /** The card ends unanswered. */
  onCancel?: () => void
  /** Whether the time runs for as long as the composer is locked. */
  inactiveTimerEnable?: boolean
}

/** How long a card that waits for an answer of its own keeps the composer locked. */
export function useHandleChatToolBar({ onCancel, inactiveTimerEnable = false }: Options = {}) {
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
  const runOut = useEffectEvent(onActiveChatInput)
  /** Every choice on the card gives it the whole time again. */
  const onStartTimer = () => {
    clearTimeOut()
    stopTimer.current = startTimer(PATIENCE, () => runOut())
  }

  const follow = useEffectEvent(() => {
    if (isDisableChatInput) onStartTimer()
  })
  const stop = useEffectEvent(clearTimeOut)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the time begins with the lock
  useEffect(() => {
    if (!inactiveTimerEnable) return
    follow()
    return () => stop()
  }, [inactiveTimerEnable, isDisableChatInput])

  const leaveProfile = useEffectEvent(() => {
    if (accountProfileId === -1 || !stopTimer.current || !isDisableChatInput) return
    dispatch(disableChatInput(false))
    clearTimeOut()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: another profile has another chat
  useEffect(() => leaveProfile(), [accountProfileId])

  return { onStartTimer }
}

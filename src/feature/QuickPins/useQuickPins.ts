import { useRef, useState } from 'react'
import { QuickPinsProviderRef } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { DeviceScale } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { PinTile } from '@/core/types/pinnedPage'
import { useIsMounted } from '@/core/utils/useIsMounted'
import { useSingleRun } from '@/core/utils/useSingleRun'
import { queuePinChange } from '@/data/pinPage/queuePinChange'
import { useGetQuickPinsPage } from '@/data/pinPage/useGetQuickPinsPage'
import { useUpdatePinPageAPI } from '@/data/pinPage/useUpdatePinPageAPI'
import { useRetryWhenReachable } from '@/data/shared/useRetryWhenReachable'
import {
  findQuickPinChanges,
  findReachedQuickPinLimit,
  movePin,
  type PinListType,
  type PinMove,
  toQuickPinLists,
} from './quickPinLists'

const NO_PINS = { quickPins: [], defaultPins: [], additionalPins: [] }

const getIds = (pins: readonly PinTile[]) => pins.map(({ _id }) => _id)

/**
 * Provides the state of the quick pins editor. A phone saves each move immediately. A tablet saves
 * all moves when the user presses the button.
 */
export function useQuickPins() {
  const { t } = useTranslate()
  const { data, error, isFetching, refetch } = useGetQuickPinsPage()
  useRetryWhenReachable({ error, isFetching }, refetch)
  const { mutateAsync: updatePin } = useUpdatePinPageAPI()
  const [moves, setMoves] = useState<readonly PinMove[]>([])
  /** The ids of the quick pins as they were last saved, and as they were sent by attempts that have failed since. */
  const [sentVersions, setSentVersions] = useState<readonly (readonly string[])[]>()
  const [isUpdating, setIsUpdating] = useState(false)
  const isMounted = useIsMounted()

  const loaded = toQuickPinLists(data ?? NO_PINS)
  const lists = moves.reduce(movePin, loaded)
  const versions = sentVersions ?? [getIds((data ?? NO_PINS).quickPins)]
  const pinChanged = findQuickPinChanges(versions, lists.QUICK)

  const savedLists = useRef<typeof loaded>(undefined)
  const revertMove = (move: PinMove) =>
    setMoves((current) => current.filter((other) => other !== move))
  const saveMove = async (move: PinMove) => {
    const before = savedLists.current ?? loaded
    const after = movePin(before, move)
    // An earlier move may have failed and made this move impossible.
    if (after === before) return revertMove(move)
    try {
      await updatePin({ _id: move.pin._id, changes: { isQuickPin: move.from !== 'QUICK' } })
      savedLists.current = after
    } catch {
      // The mutation has already shown the error.
      revertMove(move)
    }
  }

  const save = useSingleRun(async () => {
    setIsUpdating(true)
    try {
      await queuePinChange(async () => {
        for (const { id, type } of pinChanged) {
          await updatePin({ _id: id, changes: { isQuickPin: type === 'added' } })
        }
      })
      setSentVersions([getIds(lists.QUICK)])
      if (isMounted.current) QuickPinsProviderRef.current?.hide()
    } catch {
      // The mutation has already shown the error. The server may have some of the changes, so they stay to be saved or
      // undone.
      setSentVersions([...versions, getIds(lists.QUICK)])
    }
    setIsUpdating(false)
  })

  return {
    loading: isFetching,
    hasFailed: !isFetching && !data,
    onRetry: refetch,
    lists,
    isUpdating,
    pinChanged,

    onChangeQuickPin(pin: PinTile, from: PinListType) {
      // The editor closes after saving, so a move made in the meantime would be lost.
      if (isUpdating) return
      const number = findReachedQuickPinLimit(lists, from)
      if (number) {
        const text = from === 'QUICK' ? 'dashboard.fewestQuickPins' : 'dashboard.limitQuickPins'
        showToast({ type: 'warning', text1: t(text, { number }) })
        return
      }
      const move = { pin, from }
      setMoves((current) => [...current, move])
      if (!DeviceScale.isTablet()) queuePinChange(() => saveMove(move))
    },
    onChangeSave: save,
  }
}

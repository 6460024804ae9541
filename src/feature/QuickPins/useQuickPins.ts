import { useRef, useState } from 'react'
import { QuickPinsProviderRef } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { DeviceScale } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { PinTile } from '@/core/types/pinnedPage'
import { useIsMounted } from '@/core/utils/useIsMounted'
import { useSingleRun } from '@/core/utils/useSingleRun'
import { inTurn } from '@/data/pinPage/inTurn'
import { useGetQuickPinsPage } from '@/data/pinPage/useGetQuickPinsPage'
import { useUpdatePinPageAPI } from '@/data/pinPage/useUpdatePinPageAPI'
import { useRetryWhenReachable } from '@/data/shared/useRetryWhenReachable'
import {
  findChanges,
  findLimit,
  movePin,
  type PinListType,
  type PinMove,
  toQuickPinLists,
} from './quickPinLists'

const NONE = { quickPins: [], defaultPins: [], additionalPins: [] }

/**
 * Chooses the quick pins among a profile's pins. A phone stores each move as it is made, a tablet all of
 * them by its button.
 */
export function useQuickPins() {
  const { t } = useTranslate()
  const { data, error, isFetching, refetch } = useGetQuickPinsPage()
  useRetryWhenReachable({ error, isFetching }, refetch)
  const { mutateAsync: updatePin } = useUpdatePinPageAPI()
  const [moves, setMoves] = useState<readonly PinMove[]>([])
  const [savedIds, setSavedIds] = useState<readonly string[]>()
  const [isUpdating, setIsUpdating] = useState(false)
  const isMounted = useIsMounted()

  const loaded = toQuickPinLists(data ?? NONE)
  const lists = moves.reduce(movePin, loaded)
  const initialIds = savedIds ?? (data ?? NONE).quickPins.map(({ _id }) => _id)
  const pinChanged = findChanges(initialIds, lists.QUICK)

  const stored = useRef<typeof loaded>(undefined)
  const putBack = (move: PinMove) => setMoves((present) => present.filter((one) => one !== move))
  const store = async (move: PinMove) => {
    const before = stored.current ?? loaded
    const after = movePin(before, move)
    // One that has failed since may have left no room.
    if (after === before) return putBack(move)
    try {
      await updatePin({ _id: move.pin._id, changes: { isQuickPin: move.from !== 'QUICK' } })
      stored.current = after
    } catch {
      // The request has reported its failure.
      putBack(move)
    }
  }

  const save = useSingleRun(async () => {
    setIsUpdating(true)
    try {
      await inTurn(async () => {
        for (const { id, type } of pinChanged) {
          await updatePin({ _id: id, changes: { isQuickPin: type === 'added' } })
        }
      })
      setSavedIds(lists.QUICK.map(({ _id }) => _id))
      if (isMounted.current) QuickPinsProviderRef.current?.hide()
    } catch {
      // Reported, too. The next try sends all again, which changes nothing that is stored already.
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
      // The editor closes once they are stored, which would lose a later move.
      if (isUpdating) return
      const number = findLimit(lists, from)
      if (number) {
        const text = from === 'QUICK' ? 'dashboard.fewestQuickPins' : 'dashboard.limitQuickPins'
        showToast({ type: 'warning', text1: t(text, { number }) })
        return
      }
      const move = { pin, from }
      setMoves((present) => [...present, move])
      if (!DeviceScale.isTablet()) inTurn(() => store(move))
    },
    onChangeSave: save,
  }
}

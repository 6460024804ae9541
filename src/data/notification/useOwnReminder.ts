import { useEffect } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { cancelAllNotification, createTriggerNotification } from './reminder'

/** Who comes in after somebody else is reminded as they have chosen on this device, and not as the other. */
export function useOwnReminder() {
  const userId = useAppSelector(getUserInfo)?._id

  useEffect(() => {
    const { reminders, remindedId } = store.getState().app
    // Earlier builds did not note whose the planned reminder is. It may be this person's.
    if (!userId || !remindedId || remindedId === userId) return
    const own = reminders[userId]
    if (own) createTriggerNotification(own)
    else cancelAllNotification()
  }, [userId])
}

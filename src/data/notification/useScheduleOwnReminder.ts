import { useEffect } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { cancelAllNotification, createTriggerNotification } from './reminder'

/** Schedules the user's own reminder if another user has used the device before. */
export function useScheduleOwnReminder() {
  const userId = useAppSelector(getUserInfo)?._id

  useEffect(() => {
    const { reminders, remindedId } = store.getState().app
    // Earlier releases did not store to whom a scheduled reminder belongs. It may be this user's.
    if (!userId || !remindedId || remindedId === userId) return
    const ownReminder = reminders[userId]
    if (ownReminder) createTriggerNotification(ownReminder)
    else cancelAllNotification()
  }, [userId])
}

import { useEffect } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { cancelAllNotification, createTriggerNotification } from './reminder'

/** When a different user signs in on this device, replaces the previous user's reminder with that of the new user. */
export function useRescheduleReminderForNewUser() {
  const userId = useAppSelector(getUserInfo)?._id

  useEffect(() => {
    const { reminders, remindedId } = store.getState().app
    // Earlier releases did not store `remindedId`. In this case, the scheduled reminder may belong to the current user.
    if (!userId || !remindedId || remindedId === userId) return
    const ownReminder = reminders[userId]
    if (ownReminder) createTriggerNotification(ownReminder)
    else cancelAllNotification()
  }, [userId])
}

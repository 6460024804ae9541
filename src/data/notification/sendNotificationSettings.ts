import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { NotificationSettings } from '@/core/types/notification'
import { editUser } from '@/data/user/editUser'

/** Has the server keep what the account has chosen, the way of all that belongs to the person. */
export async function sendNotificationSettings(changes: Partial<NotificationSettings>) {
  const userId = getUserInfo(store.getState())?._id
  if (!userId) return
  await editUser(userId, 'notifications', changes)
}

import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { NotificationSettings } from '@/core/types/notification'
import { editUser } from '@/data/user/editUser'

/** Saves changed notification settings of the account on the server, as soon as there is a connection. */
export async function editNotificationSettings(changes: Partial<NotificationSettings>) {
  const userId = getUserInfo(store.getState())?._id
  if (!userId) return
  await editUser(userId, 'notifications', changes)
}

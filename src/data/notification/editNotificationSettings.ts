import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { NotificationSettings } from '@/core/types/notification'
import { editAccount } from '@/data/user/editAccount'

/** Changes notification settings of the account on the server. Without a connection, the change is sent later. */
export async function editNotificationSettings(changes: Partial<NotificationSettings>) {
  const userId = getUserInfo(store.getState())?._id
  if (!userId) return
  await editAccount(userId, 'notifications', changes)
}

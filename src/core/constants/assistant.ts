import type { ChatUser } from '@/core/types/chat'
import DeviceScale from './deviceScale'
import { RESOURCES } from './resources'

/** The assistant as a chat user. */
export const TAVI_RO_BOT: ChatUser = {
  _id: 2,
  name: 'Tavi Ro',
  avatar: DeviceScale.isTablet() ? RESOURCES.ICON.AVATAR_IPAD : RESOURCES.ICON.AVATAR,
}

import type { ChatUser } from '@/core/types/chat'
import DeviceScale from './deviceScale'
import { RESOURCES } from './resources'

const { AVATAR, AVATAR_IPAD } = RESOURCES.ICON

export const ASSISTANT_AVATAR = DeviceScale.isTablet() ? AVATAR_IPAD : AVATAR

/** The assistant as a chat user. */
export const TAVI_RO_BOT: ChatUser = {
  _id: 2,
  name: 'Tavi Ro',
  // The JSON round trip removes the method that image sources have in browsers. Messages are passed as route
  // params, which must be plain data.
  avatar: JSON.parse(JSON.stringify(ASSISTANT_AVATAR)),
}

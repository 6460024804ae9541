import type { ChatUser } from '@/core/types/chat'
import DeviceScale from './deviceScale'
import { RESOURCES } from './resources'

const { AVATAR, AVATAR_IPAD } = RESOURCES.ICON

export const ASSISTANT_PICTURE = DeviceScale.isTablet() ? AVATAR_IPAD : AVATAR

/** The assistant as a chat user. */
export const TAVI_RO_BOT: ChatUser = {
  _id: 2,
  name: 'Tavi Ro',
  // In a browser a picture has a method. Messages are params of routes, which hold nothing but data.
  avatar: JSON.parse(JSON.stringify(ASSISTANT_PICTURE)),
}

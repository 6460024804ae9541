import type { StyleProp, ViewStyle } from 'react-native'
import { avatarList, colorList } from '@/core/constants/avatars'
import { Avatar } from './Avatar'

interface MemberAvatarProps {
  uri?: string | null
  size: number
  style?: StyleProp<ViewStyle>
}

/** A member's picture, or an animal icon if the member has none. */
export const MemberAvatar = ({ uri, size, style }: MemberAvatarProps) => (
  <Avatar
    avatarUri={uri}
    width={size}
    height={size}
    defaultAvatarSize={size}
    defaultAvatar={{ icon: avatarList[0], color: colorList[0] }}
    avatarContainerStyle={style}
  />
)

import type { StyleProp, ViewStyle } from 'react-native'
import { avatarList, colorList } from '@/core/constants/avatars'
import { Avatar } from './Avatar'

interface MemberPictureProps {
  uri?: string | null
  size: number
  style?: StyleProp<ViewStyle>
}

/** The picture of somebody in a profile. All who have none share an animal. */
export const MemberPicture = ({ uri, size, style }: MemberPictureProps) => (
  <Avatar
    avatarUri={uri}
    width={size}
    height={size}
    defaultAvatarSize={size}
    defaultAvatar={{ icon: avatarList[0], color: colorList[0] }}
    avatarContainerStyle={style}
  />
)

import { Avatar } from '@/components/Avatar/Avatar'
import { avatarList, colorList } from '@/core/constants/avatars'
import { normalize } from '@/core/constants/deviceScale'

export const MemberPicture = ({ uri }: { uri?: string | null }) => (
  <Avatar
    avatarUri={uri}
    width={SIZE}
    height={SIZE}
    defaultAvatarSize={SIZE}
    defaultAvatar={{ icon: avatarList[0], color: colorList[0] }}
  />
)

const SIZE = normalize(32)

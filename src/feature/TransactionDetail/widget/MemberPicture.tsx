/*
 * Draws a member's avatar at one fixed square size with rounded corners, and hands over the first
 * icon and first colour of the shared lists as its default.
 */
import { StyleSheet } from 'react-native'
import { Avatar } from '@/components/Avatar/Avatar'
import { avatarList, colorList } from '@/core/constants/avatars'
import { normalize, SPACING } from '@/core/constants/deviceScale'

export const MemberPicture = ({ uri }: { uri?: string | null }) => (
  <Avatar
    avatarUri={uri}
    width={SIZE}
    height={SIZE}
    defaultAvatarSize={SIZE}
    avatarContainerStyle={styles.corners}
    defaultAvatar={{ icon: avatarList[0], color: colorList[0] }}
  />
)

/**
 * Read only when the component renders, after the whole module has been evaluated, so it can stand
 * below its use.
 */
const SIZE = normalize(32)

const styles = StyleSheet.create({
  // Of the white ground under an animal, which is seen on grey.
  corners: { overflow: 'hidden', borderRadius: SPACING.SPACING_8 },
})

import { StyleSheet } from 'react-native'
import { MemberAvatar } from '@/components/Avatar/MemberAvatar'
import { normalize, SPACING } from '@/core/constants'

/**
 * Shows a member's picture. Rounds its corners, because the default picture has a white background.
 */
export const RoundedMemberPicture = ({ uri }: { uri?: string | null }) => (
  <MemberAvatar uri={uri} size={normalize(32)} style={styles.corners} />
)

const styles = StyleSheet.create({
  corners: { overflow: 'hidden', borderRadius: SPACING.SPACING_8 },
})

import { StyleSheet } from 'react-native'
import { MemberPicture } from '@/components/Avatar/MemberPicture'
import { normalize, SPACING } from '@/core/constants'

/** Member picture with rounded corners, because the default picture has a white background. */
export const RoundedPicture = ({ uri }: { uri?: string | null }) => (
  <MemberPicture uri={uri} size={normalize(32)} style={styles.corners} />
)

const styles = StyleSheet.create({
  corners: { overflow: 'hidden', borderRadius: SPACING.SPACING_8 },
})

import { StyleSheet } from 'react-native'
import { MemberPicture } from '@/components/Avatar/MemberPicture'
import { normalize, SPACING } from '@/core/constants'

/** An animal stands on white ground, which is seen on grey: it gets corners. */
export const FramedPicture = ({ uri }: { uri?: string | null }) => (
  <MemberPicture uri={uri} size={normalize(32)} style={styles.corners} />
)

const styles = StyleSheet.create({
  corners: { overflow: 'hidden', borderRadius: SPACING.SPACING_8 },
})

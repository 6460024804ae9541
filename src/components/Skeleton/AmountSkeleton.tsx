import { StyleSheet } from 'react-native'
import { normalize } from '@/core/constants/deviceScale'
import { Shimmer } from './Shimmer'
import { SkeletonTextLine } from './SkeletonBlock'

/** Replaces an amount while it is loading. Showing 0 would look like the actual amount. */
export const AmountSkeleton = ({ height }: { height: number }) => (
  <Shimmer style={[styles.line, { height }]}>
    <SkeletonTextLine width={normalize(120)} height={height / 2} />
  </Shimmer>
)

const styles = StyleSheet.create({ line: { justifyContent: 'center' } })

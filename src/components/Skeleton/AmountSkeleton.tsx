import { StyleSheet } from 'react-native'
import { normalize } from '@/core/constants/deviceScale'
import { Shimmer } from './Shimmer'
import { SkeletonTextLine } from './SkeletonBlock'

/** A grey shape that replaces an amount while it is loading. Users would mistake a 0 for the real amount. */
export const AmountSkeleton = ({ height }: { height: number }) => (
  <Shimmer style={[styles.line, { height }]}>
    <SkeletonTextLine width={normalize(120)} height={height / 2} />
  </Shimmer>
)

const styles = StyleSheet.create({ line: { justifyContent: 'center' } })

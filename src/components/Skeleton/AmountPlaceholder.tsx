import { StyleSheet } from 'react-native'
import { normalize } from '@/core/constants/deviceScale'
import { TextLine } from './Block'
import { Shimmer } from './Shimmer'

/** Replaces an amount while it is loading. Showing 0 would look like the actual amount. */
export const AmountPlaceholder = ({ height }: { height: number }) => (
  <Shimmer style={[styles.line, { height }]}>
    <TextLine width={normalize(120)} height={height / 2} />
  </Shimmer>
)

const styles = StyleSheet.create({ line: { justifyContent: 'center' } })

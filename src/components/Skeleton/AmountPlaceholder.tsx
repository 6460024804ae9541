import { StyleSheet } from 'react-native'
import { normalize } from '@/core/constants/deviceScale'
import { TextLine } from './Block'
import { Shimmer } from './Shimmer'

/** Stands in the place of an amount that is on its way: it would be taken for 0. */
export const AmountPlaceholder = ({ height }: { height: number }) => (
  <Shimmer style={[styles.line, { height }]}>
    <TextLine width={normalize(120)} height={height / 2} />
  </Shimmer>
)

const styles = StyleSheet.create({ line: { justifyContent: 'center' } })

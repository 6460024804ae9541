import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text/Text'
import { normalize } from '@/core/constants'
import { JarField } from './JarField'
import type { JarProps } from './jarLayout'

interface AddedPartProps extends Omit<JarProps, 'currencyCode'> {
  /** The part as the layout writes amounts. */
  amount: string
  /** A cell of the table has less room than a card. */
  isInTable?: boolean
}

/** What an income adds to a jar, in money and as a percentage. One of the two is typed. */
export function AddedPart({ amount, isInTable = false, ...field }: AddedPartProps) {
  const textType = isInTable ? 'caption' : 'body3'

  if (field.selectedUnit === 'AMOUNT') {
    return (
      <>
        <JarField {...field} />
        <Text type={textType} style={styles.percent}>
          {field.part.percent}%
        </Text>
      </>
    )
  }
  return (
    <>
      <Text type={textType} centered={isInTable} style={styles.amount}>
        {amount}
      </Text>
      <JarField {...field} style={styles.percentField} />
    </>
  )
}

const styles = StyleSheet.create({
  amount: { flex: 1 },
  percentField: { flexGrow: 0, flexBasis: normalize(60) },
  // Below a long amount it ends where the amount does.
  percent: { minWidth: normalize(28), marginLeft: 'auto', textAlign: 'right' },
})

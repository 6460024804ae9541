import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text/Text'
import { normalize } from '@/core/constants'
import { JarPartField } from './JarPartField'
import type { JarProps } from './jarLayoutProps'

interface JarPartAmountsProps extends Omit<JarProps, 'currencyCode'> {
  /** The formatted amount. It is shown while the user enters percentages. */
  amount: string
  /** Whether the amounts are in a table, which needs smaller text. */
  isInTable?: boolean
}

/**
 * Shows the part of an income that a jar receives, as an amount and as a percentage. The user can
 * edit one of them.
 */
export function JarPartAmounts({ amount, isInTable = false, ...field }: JarPartAmountsProps) {
  const textType = isInTable ? 'caption' : 'body3'

  if (field.selectedUnit === 'AMOUNT') {
    return (
      <>
        <JarPartField {...field} />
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
      <JarPartField {...field} style={styles.percentField} />
    </>
  )
}

const styles = StyleSheet.create({
  amount: { flex: 1 },
  percentField: { flexGrow: 0, flexBasis: normalize(60) },
  // Aligns the percentage to the right when it wraps below a long amount.
  percent: { minWidth: normalize(28), marginLeft: 'auto', textAlign: 'right' },
})

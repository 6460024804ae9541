import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { EditedMember } from './EditedMember'
import { type Change, changedShares } from './whatChanged'

/** A bill's new amount, if it has one, and what each member has to pay of it. */
export function ChangedShares({ before, after }: Required<Change>) {
  const { t } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const money = ({ amount: value, currency: currencyCode }: Change['after']) =>
    `+${formatCurrencyIncludeUnitAndSymbol({ value, currencyCode })}`

  return (
    <>
      {before.amount !== after.amount && (
        <>
          <View style={styles.amount}>
            <Text type="body3">{t('transactionCRUD.amount')}:</Text>
            <View style={styles.values}>
              <Text type="body3" bold>
                {money(after)}
              </Text>
              <Text type="caption" danger lineThrough>
                {money(before)}
              </Text>
            </View>
          </View>
          <Text type="body3">{t('filter.paidFor')}:</Text>
        </>
      )}
      {changedShares({ before, after }).map((share) => (
        <EditedMember
          key={share.member.memberId}
          share={share}
          newCurrency={after.currency}
          oldCurrency={before.currency}
        />
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  amount: { flexDirection: 'row', justifyContent: 'space-between' },
  values: { alignItems: 'flex-end' },
})

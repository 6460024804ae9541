/*
 * Lists the latest transactions under a heading, each as a row that opens its detail screen. The
 * hook chooses and limits the entries, so nothing is sorted or cut here. Each row derives its
 * colour, icon, sign and fallback name from `category`, with exceptions for the transaction types
 * that belong to a group.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import type { LabelKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import type { Transaction } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { useLatestTransactions } from '@/feature/HomeStandIn/useLatestTransactions'

export function LatestTransactions() {
  const { t } = useTranslate()
  const transactions = useLatestTransactions()
  // Leaves out the heading and the border too, which also covers the time before the server has
  // answered. Hooks have to stay above this return, or their number would change between renders.
  if (transactions.length === 0) return null

  return (
    <View style={styles.list}>
      <Text type="h5" accessibilityRole="header" style={styles.title}>
        {t('dashboard.recentTransactions')}
      </Text>
      {transactions.map((transaction) => (
        <Row key={transaction._id} transaction={transaction} />
      ))}
    </View>
  )
}

/** A group's transactions have no name of their own. */
const GROUP_NAMES: Partial<Record<Transaction['type'], LabelKey>> = {
  SEND_MONEY: 'transactionCRUD.sendMoney',
  GROUP_EXPENSE: 'transactionCRUD.splitBill',
}

/**
 * Hands only the id to the detail screen, not the transaction itself.
 */
function Row({ transaction }: { transaction: Transaction }) {
  const { t, tText, dateFormatter } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const { _id, type, amount, currency, description, date } = transaction
  // A group expense takes the look of 'self-paid', whatever its own category is; the other types
  // use the category they carry.
  const look = category(type === 'GROUP_EXPENSE' ? 'self-paid' : transaction.category)
  const groupName = GROUP_NAMES[type]
  // Only a fallback, since the description comes first. A SEND_MONEY entry without a description
  // shows the translated 'transactionCRUD.sendMoney', while a type not listed in `GROUP_NAMES`
  // shows the name of its category. The `||` below makes an empty description count as none.
  const name = groupName ? t(groupName) : tText(look.category)
  // Uses the currency of the transaction, which need not be the default one of the profile. The
  // sign is not part of this text; `look.symbol` is drawn in front of it.
  const money = formatCurrencyIncludeUnitAndSymbol({ value: amount, currencyCode: currency })

  return (
    <Touchable
      onPress={() => navigate(MAIN_BOTTOM_TAB_ROUTE.TRANSACTION_DETAIL, { id: _id })}
      style={styles.row}
    >
      <View style={[styles.mark, { backgroundColor: look.color }]}>
        {look.icon && <Icon name={look.icon} size={normalize(20)} color={COLORS.NEUTRAL0} />}
      </View>
      <View style={styles.name}>
        <Text type="body1" numberOfLines={1}>
          {description || name}
        </Text>
        <Text type="body3" color={COLORS.NEUTRAL60}>
          {dateFormatter(date, 'date')}
        </Text>
      </View>
      <Text type="h5" color={look.typeColor}>
        {look.symbol}
        {money}
      </Text>
    </Touchable>
  )
}

/**
 * `name` takes the width left between the mark and the amount, so a long description is cut to one
 * line and does not push the amount off the row.
 */
const styles = StyleSheet.create({
  list: {
    width: '100%',
    marginTop: SPACING.SPACING_16,
    paddingVertical: SPACING.SPACING_8,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_16,
    borderColor: COLORS.NEUTRAL20,
  },
  title: { paddingVertical: SPACING.SPACING_8, paddingHorizontal: SPACING.SPACING_16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_16,
  },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: normalize(36),
    height: normalize(36),
    borderRadius: SPACING.SPACING_10,
  },
  name: { flex: 1 },
})

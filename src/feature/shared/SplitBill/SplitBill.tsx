/*
 * Shows the bill's total, a line with the number of selected members and a link to select or
 * deselect them all, and then a row for each member. The caller owns the members. `useSplitBill`
 * works out changes and hands them to the caller's setters, and the result comes back here as new
 * props. Only the text being typed lives in the hook, and it reaches both the keypad and the row
 * being edited.
 */
import { StyleSheet, View } from 'react-native'
import { FittedText } from '@/components/FittedText/FittedText'
import { KeypadPage } from '@/components/KeypadPage/KeypadPage'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, COLUMN, SPACING } from '@/core/constants'
import { formatPlainAmount } from '@/core/money/typedAmount'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { MemberShareRow } from './MemberShareRow'
import { type Bill, useSplitBill } from './useSplitBill'

/**
 * Apart from the currency, all props go to `useSplitBill` unchanged, so the caller must store what
 * `setMembers` receives. Otherwise the rows would keep their old shares.
 */
interface SplitBillProps extends Bill {
  /**
   * Used only to look up the symbol; the split itself is calculated without it.
   */
  currencyCode: string
}

/**
 * The step of a transaction form in which the user splits a bill between the members of a group.
 */
export function SplitBill({ currencyCode, ...bill }: SplitBillProps) {
  const { t } = useTranslate()
  const { formatAmountCalculator, getCurrencySymbol } = useMoneyFormat()
  const split = useSplitBill(bill)
  const symbol = getCurrencySymbol(currencyCode)

  // The hook's handlers take an index into `bill.members`, so the rows must be mapped from that
  // same list, neither filtered nor sorted. If `indexInputFocus` is -1, no row gets the typed
  // text. `onPressCheckBox(index)` runs during rendering and returns the handler, whereas
  // `onFocus` acts at once and therefore needs the arrow function.
  return (
    <KeypadPage
      keypad={
        split.isVisibleCalc
          ? {
              subType: 'HAS_DOT',
              value: split.typedShare,
              onKeyChange: split.typeNumericKeyboard,
              onPressDone: split.pressDoneOnNumericKeyboard,
            }
          : undefined
      }
    >
      <View style={styles.column}>
        <View style={styles.total}>
          <Text type="label" color={COLORS.NEUTRAL60}>
            {t('transactionCRUD.totalAmount')}
          </Text>
          <FittedText
            centered
            type="h2"
            text={`${formatAmountCalculator(formatPlainAmount(bill.amount))} ${symbol}`}
          />
        </View>
        <View style={styles.header}>
          <Text type="label" color={COLORS.NEUTRAL60} style={styles.count}>
            {t('transactionCRUD.splitFor', {
              totalMember: `${split.numberMemberSelected}/${bill.members.length}`,
            })}
          </Text>
          <Touchable
            accessibilityLabel={t(split.isDeselect ? 'filter.deselectAll' : 'filter.selectAll')}
            debounceTime={0}
            hitSlop={10}
            onPress={split.onSelectAll}
          >
            <Text type="h6" primary>
              {t(split.isDeselect ? 'filter.deselectAll' : 'filter.selectAll')}
            </Text>
          </Touchable>
        </View>
        {bill.members.map((member, index) => (
          <MemberShareRow
            key={member.userId}
            member={member}
            symbol={symbol}
            typedShare={index === split.indexInputFocus ? split.typedShare : undefined}
            onPressCheckBox={split.onPressCheckBox(index)}
            onFocus={() => split.onFocus(index)}
          />
        ))}
      </View>
    </KeypadPage>
  )
}

/**
 * `count` takes the free width of the header, which pushes the select link to the far end.
 */
const styles = StyleSheet.create({
  column: {
    ...COLUMN.FORM_AND_MARGINS,
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_16,
  },
  total: {
    alignItems: 'center',
    gap: SPACING.SPACING_4,
    padding: SPACING.SPACING_12,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.PRIMARY20,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    marginTop: SPACING.SPACING_8,
  },
  count: { flex: 1 },
})

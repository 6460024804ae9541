import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { ScrollToFieldContext } from '@/components/KeypadPage/ScrollToFieldContext'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { PaymentCardLayout } from '@/feature/Chat/card/Payment/PaymentCardLayout'
import { TextAction } from '@/feature/Chat/card/TextAction'
import { MemberShareRow } from '@/feature/shared/SplitBill/MemberShareRow'
import { KeypadModal } from './KeypadModal'
import { useSpaceForKeypad } from './useSpaceForKeypad'
import { useSplitBill } from './useSplitBill'

/** The app uses both labels for splitting a bill, so the user can type either of them. */
const SPLIT_LABELS = ['transactionCRUD.splitExpense', 'transactionCRUD.splitBill'] as const

/** Asks the user which members of a group share an expense, and records it. */
export function SplitBillMemo(props: CardProps<'splitBill'>) {
  const { t } = useTranslate()
  const { getCurrencySymbol } = useMoneyFormat()
  const split = useSplitBill(props)
  const { isLocked, errorMessage } = split
  const { heightAvoidCalc, bringIntoSight } = useSpaceForKeypad(split.isVisibleCalc)
  const selectionLabel = t(split.isDeselect ? 'filter.deselectAll' : 'filter.selectAll')

  return (
    <>
      <PaymentCardLayout
        amount={split.amount}
        currency={split.currency}
        onCancel={split.canCancel ? split.handlePressCancel : undefined}
      >
        <View style={styles.header}>
          <Text type="label" color={COLORS.NEUTRAL60} style={styles.count}>
            {t('transactionCRUD.splitFor', {
              totalMember: `${split.numberMemberSelected}/${split.totalMember}`,
            })}
          </Text>
          {!isLocked && (
            <Touchable
              accessibilityLabel={selectionLabel}
              debounceTime={0}
              hitSlop={10}
              onPress={split.onSelectAll}
            >
              <Text type="h6" primary>
                {selectionLabel}
              </Text>
            </Touchable>
          )}
        </View>
        <ScrollToFieldContext value={bringIntoSight}>
          {split.members.map((member, index) => (
            <MemberShareRow
              key={member.userId}
              member={member}
              symbol={getCurrencySymbol(split.currency)}
              typedShare={index === split.indexInputFocus ? split.typedShare : undefined}
              onPressCheckBox={isLocked ? undefined : () => split.onPressCheckBox(index)}
              onFocus={isLocked ? undefined : () => split.onFocus(index)}
            />
          ))}
        </ScrollToFieldContext>
        {errorMessage !== '' && (
          <Text danger type="caption" accessibilityRole="alert">
            {errorMessage}
          </Text>
        )}
        {!split.isDisableButton &&
          SPLIT_LABELS.map((label) => (
            <TextAction key={label} label={label} onPress={split.handleSplitExpense} />
          ))}
        {split.isLive && (
          <Button
            type={split.isDisableButton ? 'disabled' : 'secondary'}
            textType="h6"
            label={t('transactionCRUD.splitExpense')}
            onPress={split.handleSplitExpense}
          />
        )}
      </PaymentCardLayout>
      <View style={{ height: heightAvoidCalc }} />
      <KeypadModal
        isVisible={split.isVisibleCalc}
        label={t('transactionCRUD.amount')}
        subType="HAS_DOT"
        value={split.typedShare}
        onKeyChange={split.typeNumericKeyboard}
        onPressDone={split.pressDoneOnNumericKeyboard}
        onPressOutside={split.onHideCalc}
      />
    </>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_8 },
  count: { flex: 1 },
})

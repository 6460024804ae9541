/*
 * Lays out the whole transaction detail as one scrolling column of cards. The transaction supplies
 * the values, while the detail state supplies the permissions, the user's category and the edit
 * handlers. The type of profile, the type of transaction and the paid role decide which cards
 * appear.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { SPACING } from '@/core/constants'
import type { Transaction } from '@/core/types/transaction'
import type { TransactionDetailState } from '@/feature/TransactionDetail/useTransactionDetail'
import { CategoryInfo } from './CategoryInfo'
import { columnStyle, SIDE_MARGIN } from './columnStyle'
import { DeleteButton } from './DeleteButton'
import { History } from './History/History'
import { Info } from './Info'
import { JarBudgeting } from './JarBudgeting'
import { PaidFor } from './PaidFor'
import { SendToInfo } from './SendToInfo'
import { Tags } from './Tags'

interface DetailSectionsProps {
  transaction: Transaction
  /**
   * Result of useTransactionDetail; the cards call its handlers and keep no copy of its state.
   */
  detail: TransactionDetailState
}

/** Shows the cards that apply to the type of the transaction. */
export function DetailSections({ transaction, detail }: DetailSectionsProps) {
  const { bottom } = useSafeAreaInsets()
  const { category, isGroup, userId, isAllowEdit } = detail
  const { currency, recipient, sendBy } = transaction
  // Either flag is enough, and Boolean turns a missing one into false.
  const isDeleted = Boolean(transaction.isDeleted || transaction.isNoLongerInvolvedUser)
  // The card shows the other side of a transfer: in the category 'send-money' that is the
  // recipient, in any other the sender.
  const otherMember = category === 'send-money' ? recipient : sendBy

  // A group transfer gets SendToInfo, if the other member is known, but neither PaidFor nor
  // CategoryInfo. A personal INCOME with a paid role gets CategoryInfo and JarBudgeting. Missing
  // splits or budgets become empty lists. Tags follow their own permission, isAllowEditTags, so
  // they need not be locked together with the other cards, whereas the delete button follows
  // isAllowEdit.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[
        columnStyle,
        styles.content,
        { paddingBottom: bottom + SPACING.SPACING_20 },
      ]}
    >
      <Info
        item={transaction}
        categories={category}
        userId={userId}
        isDeleted={isDeleted}
        isAllowEdit={isAllowEdit}
        onPressEditInfo={detail.onPressEditInfo}
      />
      {isGroup && transaction.type === 'SEND_MONEY' && otherMember && (
        <SendToInfo
          data={otherMember}
          currency={currency}
          categories={category}
          isAllowEdit={isAllowEdit}
          onPressEditSendTo={detail.onPressEditSendTo}
        />
      )}
      {isGroup && transaction.type !== 'SEND_MONEY' && (
        <PaidFor
          splitFor={transaction.splitFor ?? []}
          currency={currency}
          categories={category}
          userId={userId}
          isDeleted={isDeleted}
          isAllowEdit={isAllowEdit}
          onPressEditPaidFor={detail.onPressEditPaidFor}
        />
      )}
      {!isGroup && (
        <CategoryInfo
          categoryType={transaction.category}
          isAllowEdit={isAllowEdit}
          onPressEditCategory={detail.onPressEditCategory}
        />
      )}
      {detail.isPaidRole && transaction.type === 'INCOME' && (
        <JarBudgeting
          budgets={transaction.budgets ?? []}
          currency={currency}
          isAllowEdit={isAllowEdit}
          onPressEditJar={detail.onPressEditJar}
        />
      )}
      <Tags
        tags={transaction.tags}
        isAllowEdit={detail.isAllowEditTags}
        onPressEditTag={detail.onPressEditTag}
      />
      <History transaction={transaction} categoryType={category} />
      {isAllowEdit && <DeleteButton onDelete={detail.onConfirmDelete} />}
    </ScrollView>
  )
}

/**
 * Applied to the scrolled content and not to the ScrollView, so the padding scrolls along with the
 * cards.
 */
const styles = StyleSheet.create({
  content: {
    gap: SPACING.SPACING_12,
    paddingTop: SPACING.SPACING_16,
    paddingHorizontal: SIDE_MARGIN,
  },
})

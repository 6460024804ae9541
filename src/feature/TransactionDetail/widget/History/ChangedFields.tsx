/*
 * Splits the details of one edit into parts and hands each to the component that can show it. The
 * parts are tested separately, so an edit that touched several of them shows them all, in the
 * order of the markup below.
 */
import type { TransactionEditHistory } from '@/core/types/transaction'
import { ChangedBillShares } from './ChangedBillShares'
import { ChangedCategory } from './ChangedCategory'
import { ChangedInfo } from './ChangedInfo'
import { ChangedJarAmounts } from './ChangedJarAmounts'
import { ChangedRecipient } from './ChangedRecipient'
import { ChangedTags } from './ChangedTags'
import { ChangedTransactionType } from './ChangedTransactionType'

interface ChangedFieldsProps {
  history: TransactionEditHistory
  categoryType: string
  currency: string
}

/** Shows everything that an edit has changed in a transaction. */
export function ChangedFields({ history, categoryType, currency }: ChangedFieldsProps) {
  // An edit without details falls back to an empty object, so every part is undefined and nothing
  // is rendered. Here `category` is the change itself, not the lookup function that neighbouring
  // components import by that name.
  const { info, category, tags, jarBudgeting, transactionType, recipient, splitFor } =
    history.editDetail ?? {}

  return (
    <>
      {info && <ChangedInfo change={info} categoryType={categoryType} />}
      {category && <ChangedCategory change={category} />}
      {tags && <ChangedTags change={tags} />}
      {jarBudgeting && <ChangedJarAmounts changes={jarBudgeting} />}
      {transactionType && <ChangedTransactionType change={transactionType} />}
      {recipient && <ChangedRecipient change={recipient} />}
      {splitFor && (
        <ChangedBillShares change={splitFor} categoryType={categoryType} currency={currency} />
      )}
    </>
  )
}

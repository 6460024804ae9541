/*
 * Picks the parts out of an edit's details and renders a matching component for each part that is
 * present. Parts do not exclude one another, and their order on screen is fixed by the markup
 * rather than by the data. The category type goes to the two parts that need it for amounts, and
 * the currency only to the split.
 */
import type { TransactionEditHistory } from '@/core/types/transaction'
import { ChangedCategory } from './ChangedCategory'
import { ChangedInfo } from './ChangedInfo'
import { ChangedJars } from './ChangedJars'
import { ChangedRecipient } from './ChangedRecipient'
import { ChangedSplitFor } from './ChangedSplitFor'
import { ChangedTags } from './ChangedTags'
import { ChangedType } from './ChangedType'

interface ChangedPartsProps {
  history: TransactionEditHistory
  categoryType: string
  currency: string
}

/** Shows everything that an edit has changed in a transaction. */
export function ChangedParts({ history, categoryType, currency }: ChangedPartsProps) {
  // With no details, all parts are undefined and the result is empty.
  const { info, category, tags, jarBudgeting, transactionType, recipient, splitFor } =
    history.editDetail ?? {}

  return (
    <>
      {info && <ChangedInfo change={info} categoryType={categoryType} />}
      {category && <ChangedCategory change={category} />}
      {tags && <ChangedTags change={tags} />}
      {jarBudgeting && <ChangedJars changes={jarBudgeting} />}
      {transactionType && <ChangedType change={transactionType} />}
      {recipient && <ChangedRecipient change={recipient} />}
      {splitFor && (
        <ChangedSplitFor change={splitFor} categoryType={categoryType} currency={currency} />
      )}
    </>
  )
}

/*
 * Checks the amount and recipient of a transaction and returns a translation key for each, or an
 * empty string if nothing is wrong. A negative amount is reported alone, even if the recipient is
 * missing too.
 */
import type { LabelKey } from '@/core/translation/keys'

interface Info {
  amount: number
  isSendMoney: boolean
  hasRecipient: boolean
}

interface InfoErrors {
  errorAmount: LabelKey
  errorMemberSelected: LabelKey
}

/** What the first step still lacks, by the field that shows it. */
export function findInfoErrors({ amount, isSendMoney, hasRecipient }: Info): InfoErrors {
  const lacksRecipient = isSendMoney && !hasRecipient
  if (amount < 0) return { errorAmount: 'transactionCRUD.greater0', errorMemberSelected: '' }
  return {
    errorAmount: amount === 0 ? 'transactionCRUD.require' : '',
    errorMemberSelected: lacksRecipient ? 'transactionCRUD.requiredSelectRecipient' : '',
  }
}

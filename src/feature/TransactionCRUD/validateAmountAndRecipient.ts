import type { LabelKey } from '@/core/translation/keys'

interface AmountAndRecipient {
  amount: number
  isSendMoney: boolean
  hasRecipient: boolean
}

interface FieldErrors {
  errorAmount: LabelKey
  errorMemberSelected: LabelKey
}

/** Returns the errors of the first step by field. Fields without an error have an empty text. */
export function validateAmountAndRecipient({
  amount,
  isSendMoney,
  hasRecipient,
}: AmountAndRecipient): FieldErrors {
  const lacksRecipient = isSendMoney && !hasRecipient
  if (amount < 0) return { errorAmount: 'transactionCRUD.greater0', errorMemberSelected: '' }
  return {
    errorAmount: amount === 0 ? 'transactionCRUD.require' : '',
    errorMemberSelected: lacksRecipient ? 'transactionCRUD.requiredSelectRecipient' : '',
  }
}

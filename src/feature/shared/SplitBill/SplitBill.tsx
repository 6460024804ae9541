import type { SplitMember } from '@/data/transaction/splitMembers'

export interface SplitBillProps {
  /** The bill, as text with "." before its decimals. */
  amount: string
  members: readonly SplitMember[]
  currencyCode: string
  setMembers: (members: readonly SplitMember[]) => void
  /** Says what is wrong, or with an empty text that nothing is. */
  setErrorText: (error: string) => void
  /** The keypad takes the place of the form's buttons. */
  setFooterButtonStatus: (status: 'SHOW' | 'HIDE') => void
}

/** The step in which a group's bill is divided between its members. */
export function SplitBill(_: SplitBillProps) {
  return null
}

/**
 * Labels for the kinds of money in a report, from debts to transfers.
 */
export const reportType = {
  debt: 'Debt',
  receivable: 'Receivable',
  expense: 'Expense',
  paidByYou: 'Paid by you',
  paidOther: 'Others paid for you',
  paidYou: 'Paid by you',
  paidByOther: 'Paid by others',
  moneySent: 'Money sent',
  moneyReceived: 'Money received',
}

/**
 * Titles and explanations for the expense and income totals of a period.
 */
export const transactionTotalDetail = {
  expense: 'Total Expense',
  expenseTotal: 'Everything you spent in the chosen period',
  income: 'Total Income',
  incomeTotal: 'Everything you earned in the chosen period',
  gotIt: 'Got It',
}

/**
 * Labels for the bottom tabs, their empty state and the actions for adding records.
 */
export const bottomTab = {
  home: 'Home',
  history: 'History',
  report: 'Report',
  pin: 'Pins',
  empty: 'Nothing here yet',
  addExpense: 'Add Expense',
  addIncome: 'Add Income',
  splitBill: 'Split Bill',
  sendMoney: 'Send Money',
}

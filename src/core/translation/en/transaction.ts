/**
 * Labels for entering a transaction, with separate messages for a missing amount and one not above
 * 0.
 */
export const transaction = {
  addTransaction: 'Add Transaction',
  amount: 'Amount',
  category: 'Category',
  note: 'Note',
  placeholderNote: 'Enter Note',
  dateTransaction: 'Date of transaction',
  require: 'Please fill in amount',
  greater0: 'Amount must be greater than 0',
  cancel: 'Cancel',
  save: 'Save',
  done: 'Done',
}

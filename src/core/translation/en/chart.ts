/**
 * Chart labels that the dictionary test lists as existing only in English.
 */
export const chart = {
  unit: 'Unit',
  expense: 'Expense',
  income: 'Income',
}

/**
 * Labels for sorting by date or amount, for the direction, and for grouping by week or month.
 */
export const sort = {
  sort: 'Sort',
  sortBy: 'Sort by',
  orderBy: 'Order by',
  groupBy: 'Group by',
  'sort-date': 'Date',
  'sort-amount': 'Amount',
  'ob-new-to-old': 'Newest to oldest',
  'ob-old-to-new': 'Oldest to newest',
  'ob-high-to-low': 'Highest to lowest',
  'od-low-to-high': 'Lowest to highest',
  'gb-week': 'Week',
  'gb-month': 'Month',
}

/**
 * The names of periods. The dictionary contains them twice, because some callers look up "today" and others
 * "dateRange.today".
 */
export const periods = {
  yesterday: 'Yesterday',
  today: 'Today',
  'last-week': 'Last week',
  'this-week': 'This week',
  'last-7-days': 'Last 7 days',
  'last-month': 'Last month',
  'this-month': 'This month',
  'last-30-days': 'Last 30 days',
  'last-quarter': 'Last quarter',
  'this-quarter': 'This quarter',
  'last-90-days': 'Last 90 days',
  'last-year': 'Last year',
  'last-365-days': 'Last 365 days',
  'this-year': 'This year',
  'all-the-time': 'All the time',
  custom: 'Custom',
}

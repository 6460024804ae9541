interface PinParams {
  id?: unknown
  featureId?: unknown
}

/**
 * Returns the path of a screen, which is stored with its pin. Returns an empty string if the screen cannot be
 * pinned.
 */
export function getPathPinPage(screenName: string, params?: PinParams | null): string {
  switch (screenName) {
    case 'TRANSACTION_HISTORY':
      return '/transaction-history-pin'
    case 'REPORT':
      return '/report-pin'
    case 'TRANSACTION_DETAIL':
      return `/transaction-detail-pin?id=${params?.id ?? ''}`
    case 'LOW_BUDGET_WARNING':
      return '/low-budget-warning-pin'
    case 'INCOME_AUTO_SPLIT':
      return '/income-auto-split-pin'
    case 'TUTORIAL_DETAIL':
      return `/tutorial-detail-pin?id=${params?.featureId ?? ''}`
    default:
      return ''
  }
}

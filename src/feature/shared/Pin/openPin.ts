import { DeviceScale } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import type { TransactionFormParams } from '@/core/navigation/routeParams'
import type { PinnedPage } from '@/core/types/pinnedPage'

function formParams(path: string | null | undefined, isGroup: boolean): TransactionFormParams {
  switch (path) {
    case '/add-expense':
      return { isIncome: false, ...(isGroup && { isExpenseGroup: true }) }
    case '/add-income':
      return { isIncome: true }
    case '/add-send-money':
      return { isSendMoney: true }
    default:
      return {}
  }
}

/**
 * Opens what is pinned. What a pin has stored was written by any version of the app, so each screen's
 * params are put together anew. Answers whether this version knows the screen.
 */
export function openPin(pin: PinnedPage, isGroup: boolean) {
  const { name, path, params = {} } = pin.screen
  const textOf = (param: string) => String(params[param] ?? '')
  const id = textOf('id')
  const pinned = { pinPageId: pin.type === 'DEFAULT' ? '' : pin._id, pinPageData: pin }

  switch (name) {
    case 'TRANSACTION_CRUD':
      navigate(name, formParams(path, isGroup))
      return true
    case 'TRANSACTION_HISTORY':
      // A tablet pins a transaction beside its list; a phone has a screen for each.
      if (id && !DeviceScale.isTablet()) navigate('TRANSACTION_DETAIL', { ...pinned, id })
      else navigate(name, { ...pinned, id })
      return true
    case 'REPORT':
    case 'LOW_BUDGET_WARNING':
    case 'INCOME_AUTO_SPLIT':
      navigate(name, pinned)
      return true
    case 'TRANSACTION_DETAIL':
      navigate(name, { ...pinned, id })
      return true
    case 'TUTORIAL_DETAIL':
      navigate(name, {
        ...pinned,
        featureId: textOf('featureId'),
        featureName: textOf('featureName'),
        featureLanguage: textOf('featureLanguage'),
      })
      return true
    case 'JARS_BUDGETING_MANAGEMENT':
    case 'TUTORIAL':
    case 'EXCHANGE_RATE':
      navigate(name)
      return true
    default:
      return false
  }
}

import { DeviceScale } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import type { TransactionFormParams } from '@/core/navigation/routeParams'
import type { PinnedPage } from '@/core/types/pinnedPage'

function getFormParams(path: string | null | undefined, isGroup: boolean): TransactionFormParams {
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
 * Opens the page that a pin refers to. Returns false if this version of the app does not have the
 * screen. Another version may have stored the pin, so only known params are passed to the screen.
 */
export function openPin(pin: PinnedPage, isGroup: boolean) {
  const { name, path, params = {} } = pin.screen
  const getTextParam = (param: string) => String(params[param] ?? '')
  const id = getTextParam('id')
  const pinParams = { pinPageId: pin.type === 'DEFAULT' ? '' : pin._id, pinPageData: pin }

  switch (name) {
    case 'TRANSACTION_CRUD':
      navigate(name, getFormParams(path, isGroup))
      return true
    case 'TRANSACTION_HISTORY':
      // Tablets show a transaction next to the list. Phones have a separate screen for it.
      if (id && !DeviceScale.isTablet()) navigate('TRANSACTION_DETAIL', { ...pinParams, id })
      else navigate(name, { ...pinParams, id })
      return true
    case 'REPORT':
    case 'LOW_BUDGET_WARNING':
    case 'INCOME_AUTO_SPLIT':
      navigate(name, pinParams)
      return true
    case 'TRANSACTION_DETAIL':
      navigate(name, { ...pinParams, id })
      return true
    case 'TUTORIAL_DETAIL':
      navigate(name, {
        ...pinParams,
        featureId: getTextParam('featureId'),
        featureName: getTextParam('featureName'),
        featureLanguage: getTextParam('featureLanguage'),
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

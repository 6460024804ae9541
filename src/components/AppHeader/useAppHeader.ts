import type { RouteName } from '@/core/navigation/routeParams'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'

const TITLES: { [Name in RouteName]?: TranslationKey } = {
  MENU: 'screenName.menu',
  ACCOUNT_SETTINGS: 'screenName.accountSettings',
  CHANGE_PASSWORD: 'screenName.changePassword',
  NOTIFICATION: 'screenName.notifications',
  MAIN_LANGUAGE: 'screenName.language',
  AUTHENTICATE_LANGUAGE: 'screenName.language',
  RATING_APP: 'screenName.rateOurApp',
  HELP_AND_FEEDBACK: 'screenName.helpFeedback',
  LEGAL_POLICIES: 'screenName.legalPolicies',
  INFO: 'screenName.about',
  REMIND_TRANSACTION: 'screenName.remindTransaction',
  TUTORIAL: 'screenName.tutorials',
  TUTORIALS_STATUS: 'screenName.tutorials',
  UPDATE_STATUS: 'screenName.update',
  PROFILE_SETTINGS: 'screenName.profileSettings',
  PROFILE_SHARING: 'screenName.profileSharing',
  ADD_PARTNER: 'screenName.addPartner',
  TRANSACTION_DETAIL: 'screenName.transactionDetails',
  EXCHANGE_RATE: 'screenName.exchangeRate',
  QUICK_PINS: 'screenName.editQuickPins',
  PINS: 'screenName.pins',
  JARS_BUDGETING_MANAGEMENT: 'screenName.jarsBudgetManagement',
  ADD_PROFILE: 'screenName.addProfile',
  CURRENCY_SETTING: 'currency.currencySettings',
  MAIN_CURRENCY: 'screenName.currency',
  CURRENCY: 'screenName.currency',
}

/** Returns the title of a route in the interface language, or an empty string if it has none. */
export function useAppHeader(routeName: string) {
  const { t } = useTranslate()
  const key = TITLES[routeName as RouteName]
  return { screenNameTitle: key ? t(key) : '' }
}

/*
 * Puts the Vietnamese dictionary together. The general texts are spread at the top level and have
 * short paths such as "today", while the others are reached through their group, such as
 * "dateRange.today". What is missing here is looked up in English: the empty chart group has no
 * unit, so "chart.unit" gives "Unit".
 */
import type { en } from '@/core/translation/en'
import { accountProfile } from './accountProfile'
import { accountSettings } from './accountSettings'
import { addProfile } from './addProfile'
import { alert } from './alert'
import { authen } from './authen'
import { authentication } from './authentication'
import { bottomTab } from './bottomTab'
import { button } from './button'
import { category } from './category'
import { congratulation } from './congratulation'
import { currency } from './currency'
import { dashboard } from './dashboard'
import { dateRange } from './dateRange'
import { dayOfWeek } from './dayOfWeek'
import { error } from './error'
import { exchangeRate } from './exchangeRate'
import { filter } from './filter'
import { general } from './general'
import { home } from './home'
import { incomeAutoSplit } from './incomeAutoSplit'
import { jarsBudgetManagement } from './jarsBudgetManagement'
import { language } from './language'
import { lowBudgetWarning } from './lowBudgetWarning'
import { notification } from './notification'
import { permissions } from './permissions'
import { pinPage } from './pinPage'
import { profileOverview } from './profileOverview'
import { profileSettings } from './profileSettings'
import { report } from './report'
import { reportType } from './reportType'
import { screenName } from './screenName'
import { shortDayOfWeek } from './shortDayOfWeek'
import { sort } from './sort'
import { tab } from './tab'
import { tag } from './tag'
import { toast } from './toast'
import { transaction } from './transaction'
import { transactionCRUD } from './transactionCRUD'
import { transactionDetail } from './transactionDetail'
import { transactionHistory } from './transactionHistory'
import { transactionTotalDetail } from './transactionTotalDetail'
import { typeRange } from './typeRange'
import { unit } from './unit'
import { validate } from './validate'
import { whatIs } from './whatIs'

/**
 * With "satisfies", a top-level name of the English dictionary that is missing here does not
 * compile, which is why account, setting and chart are present although they are empty. The texts
 * inside a group are not compared here, because unknown accepts any value; the type in the group's
 * own file does that. An annotation instead of "satisfies" would hide the exact names from
 * TranslationKey, which is built from them.
 */
export const vi = {
  ...general,
  account: {},
  setting: {},
  accountProfile,
  accountSettings,
  addProfile,
  alert,
  authen,
  authentication,
  bottomTab,
  button,
  category,
  congratulation,
  currency,
  dashboard,
  dateRange,
  dayOfWeek,
  error,
  exchangeRate,
  filter,
  home,
  incomeAutoSplit,
  jarsBudgetManagement,
  language,
  lowBudgetWarning,
  notification,
  permissions,
  pinPage,
  profileOverview,
  profileSettings,
  report,
  reportType,
  screenName,
  shortDayOfWeek,
  sort,
  tab,
  tag,
  toast,
  transaction,
  transactionCRUD,
  transactionDetail,
  transactionHistory,
  transactionTotalDetail,
  typeRange,
  unit,
  validate,
  whatIs,
  chart: {},
} satisfies Record<keyof typeof en, unknown>

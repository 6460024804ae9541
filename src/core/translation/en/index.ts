/*
 * Gathers the English texts, one module for each group, into the nested dictionary `en`. The key
 * of a text is the path to it, joined by dots, so `title` from `./currency` becomes
 * "currency.title". The texts of `general` are the exception: they are spread into the top level
 * and have no group name in front. A new group must be both imported and listed in the object
 * before its keys exist, and Vietnamese needs the same keys, or the dictionary test fails.
 */
import { accountProfile } from './accountProfile'
import { accountSettings } from './accountSettings'
import { addProfile } from './addProfile'
import { alert } from './alert'
import { authen } from './authen'
import { authentication } from './authentication'
import { bottomTab } from './bottomTab'
import { button } from './button'
import { category } from './category'
import { chart } from './chart'
import { chat } from './chat'
import { chatProvider } from './chatProvider'
import { congratulation } from './congratulation'
import { control } from './control'
import { currency } from './currency'
import { dashboard } from './dashboard'
import { dateRange } from './dateRange'
import { dayOfWeek } from './dayOfWeek'
import { error } from './error'
import { exchangeRate } from './exchangeRate'
import { filter } from './filter'
import { general } from './general'
import { helpFeedback } from './helpFeedback'
import { home } from './home'
import { imagePicker } from './imagePicker'
import { incomeAutoSplit } from './incomeAutoSplit'
import { instruction } from './instruction'
import { jarsBudgetManagement } from './jarsBudgetManagement'
import { language } from './language'
import { lowBudgetWarning } from './lowBudgetWarning'
import { menu } from './menu'
import { messagesReply } from './messagesReply'
import { modal } from './modal'
import { notification } from './notification'
import { permissions } from './permissions'
import { pinPage } from './pinPage'
import { profileOverview } from './profileOverview'
import { profileSettings } from './profileSettings'
import { profileSharing } from './profileSharing'
import { ratingApp } from './ratingApp'
import { report } from './report'
import { reportType } from './reportType'
import { screenName } from './screenName'
import { shortDayOfWeek } from './shortDayOfWeek'
import { sort } from './sort'
import { tag } from './tag'
import { toast } from './toast'
import { transaction } from './transaction'
import { transactionCRUD } from './transactionCRUD'
import { transactionDetail } from './transactionDetail'
import { transactionHistory } from './transactionHistory'
import { transactionTotalDetail } from './transactionTotalDetail'
import { tutorial } from './tutorial'
import { typeRange } from './typeRange'
import { unit } from './unit'
import { update } from './update'
import { validate } from './validate'
import { voiceChatTutorial } from './voiceChatTutorial'
import { whatIs } from './whatIs'

/**
 * `general` is spread first, so a group listed below it would replace an entry of the same name.
 * The shorthand properties take their keys from the imported constants: renaming `currency` here
 * would change the key of every text in that group. `account`, `setting` and `tab` have no texts
 * in English. Empty groups add no keys to the dictionary test, so Vietnamese texts such as
 * "tab.report" count there as missing from English.
 */
export const en = {
  ...general,
  account: {},
  accountProfile,
  accountSettings,
  addProfile,
  alert,
  authen,
  authentication,
  bottomTab,
  button,
  category,
  chart,
  chat,
  chatProvider,
  congratulation,
  control,
  currency,
  dashboard,
  dateRange,
  dayOfWeek,
  error,
  exchangeRate,
  filter,
  helpFeedback,
  home,
  imagePicker,
  incomeAutoSplit,
  instruction,
  jarsBudgetManagement,
  language,
  lowBudgetWarning,
  menu,
  messagesReply,
  modal,
  notification,
  permissions,
  pinPage,
  profileOverview,
  profileSettings,
  profileSharing,
  ratingApp,
  report,
  reportType,
  screenName,
  setting: {},
  shortDayOfWeek,
  sort,
  tab: {},
  tag,
  toast,
  transaction,
  transactionCRUD,
  transactionDetail,
  transactionHistory,
  transactionTotalDetail,
  tutorial,
  typeRange,
  unit,
  update,
  validate,
  voiceChatTutorial,
  whatIs,
}

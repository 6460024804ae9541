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
import { congratulation } from './congratulation'
import { currency } from './currency'
import { dateRange } from './dateRange'
import { dayOfWeek } from './dayOfWeek'
import { error } from './error'
import { general } from './general'
import { home } from './home'
import { language } from './language'
import { notification } from './notification'
import { permissions } from './permissions'
import { profileOverview } from './profileOverview'
import { profileSettings } from './profileSettings'
import { screenName } from './screenName'
import { shortDayOfWeek } from './shortDayOfWeek'
import { sort } from './sort'
import { toast } from './toast'
import { typeRange } from './typeRange'
import { validate } from './validate'
import { whatIs } from './whatIs'

export const en = {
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
  chart,
  congratulation,
  currency,
  dateRange,
  dayOfWeek,
  error,
  home,
  language,
  notification,
  permissions,
  profileOverview,
  profileSettings,
  screenName,
  shortDayOfWeek,
  sort,
  toast,
  typeRange,
  validate,
  whatIs,
  tab: {},
}

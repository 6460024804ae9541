import { COLORS } from '@/core/constants/colors'
import type { IconName } from '@/core/constants/iconNames'
import { DAY_OF_WEEK } from '@/core/constants/weekDays'
import type { LabelKey, TranslationKey } from '@/core/translation/keys'
import TranslateService from '@/core/translation/TranslateService'
import { getDateFromWeekOfYear, getMonthOfYear } from './date'
import { lowerCase } from './text'

/** A code from the server or from storage, which can be unknown or missing. */
type Code = string | null | undefined

interface ProfileTypeLabels {
  name: TranslationKey
  defaultName: TranslationKey
  iconName: IconName
  color: string
}

const personal: ProfileTypeLabels = {
  name: 'accountProfile.personal',
  defaultName: 'accountProfile.personalProfile',
  iconName: 'account-circle-fill',
  color: COLORS.ACCENT6,
}

const profileTypes = new Map<Code, ProfileTypeLabels>([
  [
    'PERSONAL_PREMIUM',
    {
      name: 'accountProfile.personalPremium',
      defaultName: 'accountProfile.personalPremiumProfile',
      iconName: 'account-circle-fill',
      color: COLORS.ACCENT6,
    },
  ],
  [
    'FAMILY',
    {
      name: 'accountProfile.family',
      defaultName: 'accountProfile.familyProfile',
      iconName: 'home-smile-2-fill',
      color: COLORS.ACCENT2,
    },
  ],
  [
    'GROUP',
    {
      name: 'accountProfile.group',
      defaultName: 'accountProfile.groupProfile',
      iconName: 'group-2-fill',
      color: COLORS.ACCENT3,
    },
  ],
])

const getProfileTypeLabels = (profileType: Code) => profileTypes.get(profileType) ?? personal

/** Returns the name of a profile type. */
export const getTextAccountProfileType = (profileType?: Code) =>
  getProfileTypeLabels(profileType).name

/** Returns the default name of a new profile. */
export const getProfileNameDefaultByType = (profileType?: Code) =>
  getProfileTypeLabels(profileType).defaultName

export function getAccountProfilePackageAsset(profileType?: Code) {
  const { name, iconName, color } = getProfileTypeLabels(profileType)
  return { typeAsString: name, iconName, color }
}

const relations = new Map<Code, TranslationKey>([
  ['You', 'profileSharing.you'],
  ['Owner', 'profileSharing.owner'],
  ['SharedByYou', 'profileSharing.sharedByYou'],
  ['SharedByOthers', 'profileSharing.sharedByOthers'],
])

export const getRelationShip = (relation?: Code): LabelKey => relations.get(relation) ?? ''

const featureGroups = new Map<Code, TranslationKey>([
  ['Common', 'tutorial.common'],
  ['Group', 'tutorial.group'],
  ['Personal', 'tutorial.personal'],
  ['Family', 'tutorial.family'],
])

export const getGroupFeature = (group?: Code): LabelKey => featureGroups.get(group) ?? ''

const transactionTypes = new Map<Code, TranslationKey>([
  ['EXPENSE', 'transactionCRUD.expense'],
  ['INCOME', 'transactionCRUD.income'],
])

export const getTransactionType = (type?: Code): LabelKey => transactionTypes.get(type) ?? ''

const ranges = new Map<Code, TranslationKey>([
  ['date', 'typeRange.date'],
  ['week', 'typeRange.week'],
  ['month', 'typeRange.month'],
])

/** @toCome */
export const getTypeRange = (range?: Code): LabelKey => ranges.get(range) ?? ''

type Translation = ReturnType<typeof TranslateService.getTranslation>

/** Returns the label "On" or "Off" for a notification setting. */
export const remindedStatus = (isOn: boolean, { t }: Pick<Translation, 't'>) =>
  t(isOn ? 'notification.on' : 'notification.off')

/** Returns the error for an empty required field. Takes the field's translated name. */
export const requireField = (field: string) =>
  TranslateService.translate('error.require', { field })

/** Returns a label for the days of a reminder: "Never", "Every Day" or "Mon, Fri". */
export function frequencyLabel(days: readonly string[], { t }: Pick<Translation, 't'>) {
  if (days.length === 0) return t('notification.never')
  if (days.length === DAY_OF_WEEK.length) return t('notification.everyDay')
  return DAY_OF_WEEK.filter(({ key }) => days.includes(key))
    .map(({ key }) => t(`shortDayOfWeek.${lowerCase(key)}`))
    .join(', ')
}

/** The day, week or month of a section in a transaction list. Empty if the list is not grouped. */
export interface TransactionGroupId {
  date?: string | number | null
  week?: string | number | null
  month?: string | number | null
  year?: string | number | null
}

/** Returns the header of a section in a transaction list, or undefined if the list is not grouped. */
export function getLabelGroupByTransactionsHistory(
  { date, week, month, year }: TransactionGroupId,
  { t, dateFormatter }: Pick<Translation, 't' | 'dateFormatter'>,
) {
  if (date) return dateFormatter(date, 'long-date')
  if (week && year) {
    const { startDate, endDate } = getDateFromWeekOfYear(Number(week), Number(year))
    const days = `${dateFormatter(startDate, 'date')} ~ ${dateFormatter(endDate, 'date')}`
    return `${t('sort.gb-week')} ${week} (${days})`
  }
  if (month && year) return dateFormatter(getMonthOfYear(Number(month), Number(year)), 'month-year')
  return undefined
}

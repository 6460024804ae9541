import type { TranslationKey } from '@/core/translation/keys'

/** Translation keys of the built-in tags. Each key becomes one tag in English and one in Vietnamese. */
export const DEFAULT_TAG_DATA = {
  EXPENSE: [
    'tag.foodAndBeverage',
    'tag.transportation',
    'tag.rentals',
    'tag.waterBill',
    'tag.phoneBill',
    'tag.electricityBill',
    'tag.gasBill',
    'tag.televisionBill',
    'tag.internetBill',
    'tag.otherUtilityBills',
    'tag.homeMaintenance',
    'tag.vehicleMaintenance',
    'tag.medicalCheckup',
    'tag.insurances',
    'tag.education',
    'tag.houseware',
    'tag.personalItems',
    'tag.pets',
    'tag.fitness',
    'tag.makeup',
    'tag.giftsAndDonations',
    'tag.investment',
    'tag.debt',
    'tag.loan',
    'tag.repayment',
    'tag.otherExpense',
  ],
  INCOME: ['tag.salary', 'tag.bonus', 'tag.comission', 'tag.depositInterest', 'tag.otherIncome'],
} as const satisfies Record<string, readonly TranslationKey[]>

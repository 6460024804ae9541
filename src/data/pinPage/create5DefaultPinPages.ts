/*
 * Fills a profile that has no pins with four shortcuts, or with five if the user is not the guest.
 * The list is chosen by user id first; then a single write finds the profile, looks for existing
 * pins and creates the records through toRecord. A failure goes to reportFailure and is not
 * thrown, so the caller cannot tell it from success.
 */
import type { ColorKey } from '@/core/constants/colors'
import { trialUserId } from '@/core/constants/guest'
import type { IconName } from '@/core/constants/iconNames'
import { PinPagesCollection } from '@/core/database/collections/PinPagesCollection'
import type { Database } from '@/core/database/Database'
import { HOME_STACK, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import type { TranslationKey } from '@/core/translation/keys'
import TranslateService from '@/core/translation/TranslateService'
import type { PinnedScreen } from '@/core/types/pinnedPage'
import { removeAccents } from '@/core/utils/text'
import { findLocalProfiles } from '@/data/accountProfile/localProfiles'
import { reportFailure } from '@/data/shared/reportFailure'

interface DefaultPin {
  screen: PinnedScreen
  /**
   * A translation key, not the text to show: toRecord stores it unchanged and derives the English
   * and Vietnamese titles from it.
   */
  title: TranslationKey
  iconName: IconName
  color: ColorKey
}

const { TRANSACTION_CRUD, TUTORIAL } = MAIN_BOTTOM_TAB_ROUTE

/**
 * The first two pins open the same route, and only isIncome tells them apart.
 */
const defaultPins: readonly DefaultPin[] = [
  {
    screen: { name: TRANSACTION_CRUD, path: '/add-expense', params: { isIncome: false } },
    title: 'addExpense',
    iconName: 'expense',
    color: 'WARNING50',
  },
  {
    screen: { name: TRANSACTION_CRUD, path: '/add-income', params: { isIncome: true } },
    title: 'addIncome',
    iconName: 'financial',
    color: 'SUCCESS50',
  },
  {
    screen: { name: HOME_STACK.TRANSACTION_HISTORY, path: '/transaction-history' },
    title: 'tranHistory',
    iconName: 'report',
    color: 'ACCENT4',
  },
  {
    screen: { name: HOME_STACK.REPORT, path: '/report' },
    title: 'reports',
    iconName: 'chart',
    color: 'ACCENT5',
  },
]

/** Guests do not get this pin. */
const tutorialsPin: DefaultPin = {
  screen: { name: TUTORIAL, path: '/tutorial' },
  title: 'tutorials',
  iconName: 'star',
  color: 'ACCENT2',
}

/**
 * Both titles are translated with a fixed language, so they do not depend on the one in use at
 * creation. The Vietnamese title loses its accents: 'Báo cáo' would be stored as 'Bao cao'.
 */
const toRecord = (accountProfileId: string, { title, ...pin }: DefaultPin) =>
  PinPagesCollection.generate({
    ...pin,
    accountProfileId,
    type: 'DEFAULT',
    title,
    titleEN: TranslateService.translate(title, { lng: 'en' }),
    titleVI: removeAccents(TranslateService.translate(title, { lng: 'vi' })),
    filters: [],
  })

/**
 * Creates the default pins (shortcuts to screens) in the user's profile on the device, unless the profile already has
 * pins.
 */
export async function create5DefaultPinPages(realm: Database, userId: string) {
  const pins = userId === trialUserId ? defaultPins : [...defaultPins, tutorialsPin]
  try {
    await realm.write(() => {
      // Only the first local profile found for the user gets pins. Without one, the error ends the
      // write before anything is created.
      const [profile] = findLocalProfiles(realm, userId)
      if (!profile) throw new Error('There is no profile for the pins')
      const isOfProfile = (pin: { accountProfileId: string }) =>
        pin.accountProfileId === profile._id
      // Checking in the same write as creating keeps a repeated call from adding the pins twice. A
      // single pin of this profile is enough to stop here, while pins of other profiles do not
      // count.
      if (realm.all(PinPagesCollection).some(isOfProfile)) return
      for (const pin of pins) realm.create(PinPagesCollection, toRecord(profile._id, pin))
    })
  } catch (error) {
    reportFailure('usePinPageAPI.create5DefaultPinPages', error)
  }
}

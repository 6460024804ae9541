/*
 * Tests how the profile list is built and which profile ends up selected, with the real store and
 * a real database. The database is filled once and holds one local profile each for 'an' and
 * 'binh', while the store carries its state from one test to the next. Each test therefore begins
 * by setting the list or the selection that it depends on.
 */
import { ChatProviderService } from '@/components/overlays/references'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { realmConfig } from '@/core/database/realmConfig'
import {
  deleteAccountProfiles,
  setAccountProfiles,
  setSelectedAccountProfileId,
} from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { persistor, store } from '@/core/store/store'
import { createSampleProfile } from '@/test/samples'
import { addProfileToTopOfList, setProfileList, syncLocalProfiles } from './profileList'

const home = createSampleProfile('home', { members: [{ userId: 'an' }] })
const club = createSampleProfile('club', { members: [{ userId: 'an' }] })

let realm: Database
beforeAll(async () => {
  realm = await Database.open(realmConfig, openStorage)
  // The profile of 'binh' must not appear in any expected list below, which shows that local
  // profiles are filtered by user.
  await realm.write(() => {
    for (const userId of ['an', 'binh']) {
      realm.create(
        AccountProfilesCollection,
        AccountProfilesCollection.generate({
          profileType: 'PERSONAL',
          members: [{ userId }],
          name: `${userId}'s own`,
          currencies: [],
        }),
      )
    }
  })
})
// Flushing writes the pending store state before the test environment is torn down.
afterAll(() => Promise.all([realm.close(), persistor.flush()]))

const getProfiles = () => store.getState().accountProfile.accountProfiles
const getNames = () => getProfiles().map(({ name }) => name)

/**
 * Returns undefined if the selected id belongs to no profile in the list.
 */
function getSelectedName() {
  const { selectedAccountProfileId } = store.getState().accountProfile
  return getProfiles().find(({ _id }) => _id === selectedAccountProfileId)?.name
}

// An id that is not in the list counts as no selection. In the third row, 'gone' replaces 'home'
// as the selected id, matches nothing, and so the first profile is selected, not the earlier
// 'home'.
test.each([
  { before: 'home', preferred: 'club', selected: 'club' },
  { before: 'home', preferred: undefined, selected: 'home' },
  { before: 'home', preferred: 'gone', selected: "an's own" },
  { before: 'gone', preferred: undefined, selected: "an's own" },
])('selects $selected when $before was selected and $preferred is preferred', (choice) => {
  store.dispatch(setSelectedAccountProfileId(choice.before))
  setProfileList(realm, 'an', [home, club], choice.preferred)
  expect(getNames()).toEqual(["an's own", 'home', 'club'])
  expect(getSelectedName()).toBe(choice.selected)
})

test('puts a new profile first, keeps the default avatars, and removes profiles of other users', () => {
  // `setProfileList` takes server profiles as they are, so 'club' enters the list although 'an' is
  // not a member. Adding 'new' then filters the list by membership and drops it.
  setProfileList(realm, 'an', [home, { ...club, members: [{ userId: 'binh' }] }])
  const before = getProfiles().find(({ name }) => name === 'home')
  addProfileToTopOfList(createSampleProfile('new', { members: [{ userId: 'an' }] }), 'an')
  expect(getNames()).toEqual(['new', "an's own", 'home'])
  expect(getProfiles()[2]).toEqual(before)
})

test('adds the local profiles to a list that another tab has saved, and removes deleted ones', () => {
  // This personal profile exists only in the store. The missing database record is what marks it
  // as deleted.
  const gone = createSampleProfile('gone', { profileType: 'PERSONAL', members: [{ userId: 'an' }] })
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(setAccountProfiles([gone, home]))
  store.dispatch(setSelectedAccountProfileId('gone'))
  const closeChat = jest.spyOn(ChatProviderService, 'close')
  syncLocalProfiles(realm)
  // What the user types there would be saved in the next profile.
  expect(closeChat).toHaveBeenCalled()
  expect(getNames()).toEqual(["an's own", 'home'])
  // "an's own" is first in the final list, but 'home' is selected because the selection moves
  // while the local profile is not in the list yet. The rebuilt list then keeps that choice.
  expect(getSelectedName()).toBe('home')
})

test('selects the first profile automatically, but not the second one', () => {
  // With an empty list nothing is selected, so adding 'home' selects it. 'club' then goes to the
  // top of the list, but the valid selection stays.
  store.dispatch(deleteAccountProfiles())
  addProfileToTopOfList(home, 'an')
  addProfileToTopOfList(club, 'an')
  expect(getSelectedName()).toBe('home')
})

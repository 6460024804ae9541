import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { Database } from '@/core/database/Database'
import { realmConfig } from '@/core/database/realmConfig'
import { openStorage } from '@/core/database/storage'
import {
  deleteAccountProfiles,
  setAccountProfiles,
  setSelectedAccountProfileId,
} from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { persistor, store } from '@/core/store/store'
import { sampleProfile } from '@/test/samples'
import { restoreLocalProfiles, showFirst, showProfiles } from './profileList'

const home = sampleProfile('home', { members: [{ userId: 'an' }] })
const club = sampleProfile('club', { members: [{ userId: 'an' }] })

let realm: Database
beforeAll(async () => {
  realm = await Database.open(realmConfig, openStorage)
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
afterAll(() => Promise.all([realm.close(), persistor.flush()]))

const list = () => store.getState().accountProfile.accountProfiles
const names = () => list().map(({ name }) => name)

function selectedName() {
  const { selectedAccountProfileId } = store.getState().accountProfile
  return list().find(({ _id }) => _id === selectedAccountProfileId)?.name
}

test.each([
  { before: 'home', preferred: 'club', selected: 'club' },
  { before: 'home', preferred: undefined, selected: 'home' },
  { before: 'home', preferred: 'gone', selected: "an's own" },
  { before: 'gone', preferred: undefined, selected: "an's own" },
])('with $before selected and $preferred preferred, $selected is selected', (choice) => {
  store.dispatch(setSelectedAccountProfileId(choice.before))
  showProfiles(realm, 'an', [home, club], choice.preferred)
  expect(names()).toEqual(["an's own", 'home', 'club'])
  expect(selectedName()).toBe(choice.selected)
})

test('a new profile comes first, among those of its user, and the others keep their animals', () => {
  showProfiles(realm, 'an', [home, { ...club, members: [{ userId: 'binh' }] }])
  const before = list().find(({ name }) => name === 'home')
  showFirst(sampleProfile('new', { members: [{ userId: 'an' }] }), 'an')
  expect(names()).toEqual(['new', "an's own", 'home'])
  expect(list()[2]).toEqual(before)
})

test('a list that another tab has saved gets the profiles of the device, and loses what is gone', () => {
  const gone = sampleProfile('gone', { profileType: 'PERSONAL', members: [{ userId: 'an' }] })
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(setAccountProfiles([gone, home]))
  store.dispatch(setSelectedAccountProfileId('gone'))
  restoreLocalProfiles(realm)
  expect(names()).toEqual(["an's own", 'home'])
  expect(selectedName()).toBe('home')
})

test('a first profile is selected at once, a further one when the user says so', () => {
  store.dispatch(deleteAccountProfiles())
  showFirst(home, 'an')
  showFirst(club, 'an')
  expect(selectedName()).toBe('home')
})

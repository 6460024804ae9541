import {
  ask,
  lastMail,
  type Person,
  signUp,
  signUpUnverified,
  startTestServer,
  stopTestServer,
} from '../test/clients.ts'
import { createProfile, letJoin, record, shareProfile } from '../test/family.ts'

beforeAll(() => startTestServer())
afterAll(() => stopTestServer())

const partner = (operation: string, id: string, address: string) =>
  `mutation { ${operation}(accountProfileId: "${id}", emailAddr: "${address}") { isSuccess } }`
const answer = (operation: string, id: string) =>
  `mutation { ${operation}(accountProfileId: "${id}") { state } }`

async function membersOf({ token }: Person, id: string) {
  const fields = 'userProfileName state role relationShip'
  const query = `{ getAccountProfileMembersShared(accountProfileId: "${id}") { ${fields} } }`
  const { data } = await ask(token, query)
  return data.getAccountProfileMembersShared
}

test('a member is invited, declines, joins, leaves, comes back and is removed', async () => {
  const an = await signUp('An')
  const binh = await signUp('Binh')
  const id = await createProfile(an, 'FAMILY')
  const invite = partner('addAccountProfilePartner', id, 'Binh@example.vn')
  const steps: [Person, string, string][] = [
    [an, invite, 'Pending'],
    [binh, answer('declineAccountProfileInvitation', id), 'Declined'],
    [an, partner('removeAccountProfilePartner', id, binh.address), 'Removed'],
    [an, invite, 'Pending'],
    [binh, answer('acceptAccountProfileInvitation', id), 'Accepted'],
    [binh, partner('leaveAccountProfilePartner', id, binh.address), 'Leaved'],
    [an, invite, 'PendingFormer'],
    [binh, answer('declineAccountProfileInvitation', id), 'DeclinedFormer'],
    [an, invite, 'PendingFormer'],
    [binh, answer('acceptAccountProfileInvitation', id), 'Accepted'],
    [an, partner('removeAccountProfilePartner', id, binh.address), 'RemovedFormer'],
  ]
  for (const [person, query, state] of steps) {
    // Each step is asked for twice: the first answer may be lost on its way.
    expect((await ask(person.token, query)).error).toBeUndefined()
    expect((await ask(person.token, query)).error).toBeUndefined()
    expect((await membersOf(an, id))[1].state).toBe(state)
  }
  const late = answer('acceptAccountProfileInvitation', id)
  expect(await ask(binh.token, late)).toEqual({ error: 'Not allowed' })
})

test('an invitation waits for whoever reads its address', async () => {
  const quynh = await signUp('Quynh')
  const id = await createProfile(quynh, 'FAMILY')
  await ask(quynh.token, partner('addAccountProfilePartner', id, 'son@example.vn'))
  const { token } = await signUpUnverified('Son')
  const accept = answer('acceptAccountProfileInvitation', id)
  expect(await ask(token, accept)).toEqual({ error: 'Not allowed' })
})

test('who invites somebody once more cannot take the first invitation back', async () => {
  const { people, profileId } = await shareProfile('FAMILY', ['Lam', 'Kim'])
  const [lam, kim] = people
  const invite = partner('addAccountProfilePartner', profileId, 'vy@example.vn')
  await ask(lam.token, invite)
  const [, token] = /token=(.+)&/.exec(lastMail()) ?? []
  await ask(kim.token, invite)
  const remove = partner('removeAccountProfilePartner', profileId, 'vy@example.vn')
  expect(await ask(kim.token, remove)).toEqual({ error: 'Not allowed' })
  const join = `mutation { joinAccountProfilePartnerWithToken(
    token: "${token}", emailAddr: "vy@example.vn", memberId: ""
  ) { _id } }`
  expect((await ask((await signUp('Vy')).token, join)).error).toBeUndefined()
})

test('the owner stays', async () => {
  const { people, profileId } = await shareProfile('FAMILY', ['Tam', 'Uyen'])
  const [tam] = people
  for (const operation of ['leaveAccountProfilePartner', 'removeAccountProfilePartner']) {
    const go = partner(operation, profileId, tam.address)
    expect(await ask(tam.token, go)).toEqual({ error: 'Not allowed' })
  }
})

test('whoever holds the link of an invitation joins with it, once, but not who is there already', async () => {
  const chi = await signUp('Chi')
  const id = await createProfile(chi, 'GROUP')
  await ask(chi.token, partner('addAccountProfilePartner', id, 'other@example.vn'))
  await ask(chi.token, partner('addAccountProfilePartner', id, 'friend@example.vn'))
  const [, token, emailAddr] = /token=(.+)&email=(.+)$/.exec(lastMail()) ?? []
  const joinAs = (address?: string) => `mutation { joinAccountProfilePartnerWithToken(
    token: "${token}", emailAddr: "${address}", memberId: ""
  ) { _id } }`
  const join = joinAs(emailAddr)
  expect(await ask(null, join)).toEqual({ error: 'Not authorized' })
  const dung = await signUp('Dung')
  expect(await ask(dung.token, joinAs('other@example.vn'))).toEqual({ error: 'Not allowed' })
  expect((await ask(chi.token, join)).data.joinAccountProfilePartnerWithToken._id).toBe(id)
  expect((await ask(dung.token, join)).data.joinAccountProfilePartnerWithToken._id).toBe(id)
  expect(await ask((await signUp('Giang')).token, join)).toEqual({ error: 'Not allowed' })
})

test('who was here before comes back in the old entry, also by a link to another address', async () => {
  const { people, profileId } = await shareProfile('GROUP', ['Oanh', 'Phuc'])
  const [oanh, phuc] = people
  const splitFor = people.map(({ id }) => ({ memberId: id, amount: 1 }))
  const bill = await record(oanh, { accountProfileId: profileId, amount: 2, splitFor })
  await ask(phuc.token, partner('leaveAccountProfilePartner', profileId, phuc.address))
  const chat = `{ getChatList(
    chatFilter: { accountProfileId: "${profileId}" }, pagination: { page: 1 }
  ) { chatMessages { threadMessageCount } } }`
  const read = await ask(phuc.token, chat)
  await ask(oanh.token, `mutation { deleteTransaction(_id: "${bill}") { isSuccess } }`)
  // What a group does without somebody is none of their business.
  expect(await ask(phuc.token, chat)).toEqual(read)

  await ask(oanh.token, partner('addAccountProfilePartner', profileId, 'work@example.vn'))
  const [, token] = /token=(.+)&/.exec(lastMail()) ?? []
  const join = `mutation { joinAccountProfilePartnerWithToken(
    token: "${token}", emailAddr: "work@example.vn", memberId: ""
  ) { _id } }`
  expect((await ask(phuc.token, join)).error).toBeUndefined()
  expect((await membersOf(oanh, profileId)).map(({ state }: { state: string }) => state)).toEqual([
    'Accepted',
    'Accepted',
    'Removed',
  ])
})

test('a profile lives on with the others when its owner wipes the account', async () => {
  const { people, profileId } = await shareProfile('FAMILY', ['Hoa', 'Khanh', 'Lan'])
  const [hoa, khanh] = people
  await hoa.device.call('wipeAccount', hoa.token)
  expect(await membersOf(khanh, profileId)).toEqual([
    {
      userProfileName: 'Hoa',
      state: 'AccountWiped',
      role: 'Member',
      relationShip: 'SharedByOthers',
    },
    { userProfileName: 'Khanh', state: 'Accepted', role: 'Owner', relationShip: 'You' },
    { userProfileName: 'Lan', state: 'Accepted', role: 'Member', relationShip: 'SharedByOthers' },
  ])
})

test('a profile holds ten people, and one main currency that its jars follow', async () => {
  const mai = await signUp('Mai')
  const id = await createProfile(mai, 'FAMILY', 'USD')
  await letJoin(mai, await signUp('Nam'), id)
  for (const name of ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h']) {
    const invite = partner('addAccountProfilePartner', id, `${name}@example.vn`)
    expect((await ask(mai.token, invite)).error).toBeUndefined()
  }
  const eleventh = partner('addAccountProfilePartner', id, 'i@example.vn')
  expect(await ask(mai.token, eleventh)).toEqual({ error: 'Not allowed' })

  await record(mai, { accountProfileId: id, type: 'INCOME', amount: 10 })
  const change = `mutation { updateAccountProfile(
    _id: "${id}", currencies: [{ code: "VND", type: "DEFAULT" }, { code: "USD", type: "SUB" }]
  ) { currencies { code type } } }`
  expect((await ask(mai.token, change)).data.updateAccountProfile.currencies).toEqual([
    { code: 'VND', type: 'DEFAULT' },
    { code: 'USD', type: 'SUB' },
  ])
  const jars = `{ budgetJarsByAcctProfile(accountProfileId: "${id}") { amount currency } }`
  const { data } = await ask(mai.token, jars)
  expect(data.budgetJarsByAcctProfile[0]).toEqual({ amount: 139_700, currency: 'VND' })
})

test('what the app asks for again, since no answer came, is made once', async () => {
  const nga = await signUp('Nga')
  const accountProfileId = await createProfile(nga, 'FAMILY')
  const makings = [
    'addPremiumAccountProfile(accountProfile: { name: "Home", profileType: "FAMILY" })',
    `createPinpage(pinpage: {
      accountProfileId: "${accountProfileId}", title: "June", screen: { name: "REPORT" }
    })`,
  ]
  for (const making of makings) {
    const make = async (extensions: object) =>
      (await ask(nga.token, `mutation { made: ${making} { _id } }`, {}, extensions)).data.made._id
    const first = await make({ creationId: `${making} 1` })
    expect(await make({ creationId: `${making} 1` })).toBe(first)
    expect(await make({ creationId: `${making} 2` })).not.toBe(first)
  }
})

/*
 * Tests sharing, ownership and repeated requests by sending GraphQL requests to a running test
 * server, as the app would. Each test signs up its own users and creates its own profiles, because
 * all tests share one server and its data. Invitation links are taken from the latest mail, so a
 * test has to read a link before it causes the next mail.
 */
import {
  getLatestMailLink,
  sendRequest,
  signUp,
  signUpUnverified,
  startTestServer,
  stopTestServer,
  type TestUser,
} from '../test/clients.ts'
import {
  addMember,
  createProfile,
  createSharedProfile,
  recordTransaction,
} from '../test/records.ts'

beforeAll(() => startTestServer())
afterAll(() => stopTestServer())

const partner = (operation: string, id: string, address: string) =>
  `mutation { ${operation}(accountProfileId: "${id}", emailAddr: "${address}") { isSuccess } }`
const answer = (operation: string, id: string) =>
  `mutation { ${operation}(accountProfileId: "${id}") { state } }`

/**
 * Returns the members in their stored order, with the owner who created the profile first. The
 * relationship depends on whose token is used.
 */
async function loadMembers({ token }: TestUser, id: string) {
  const fields = 'userProfileName state role relationShip'
  const query = `{ getAccountProfileMembersShared(accountProfileId: "${id}") { ${fields} } }`
  const { data } = await sendRequest(token, query)
  return data.getAccountProfileMembersShared
}

test('changes the state of a member with each step from the invitation to the removal', async () => {
  const an = await signUp('An')
  const binh = await signUp('Binh')
  const id = await createProfile(an, 'FAMILY')
  const invite = partner('addAccountProfilePartner', id, 'Binh@example.vn')
  // Each step names the sender, the request and the state expected afterwards. Binh is invited
  // from 'Removed' back to 'Pending' as long as he has never joined. Once he has been a member,
  // the same invitation leads to 'PendingFormer'.
  const steps: [TestUser, string, string][] = [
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
    // Sends each request twice, because the app repeats a request if the answer is lost.
    expect((await sendRequest(person.token, query)).error).toBeUndefined()
    // The repeated request must neither fail nor move the state further. For example, a second
    // "leave" finds 'Leaved' and returns early.
    expect((await sendRequest(person.token, query)).error).toBeUndefined()
    // Binh stays at index 1 throughout, because a change of state replaces the member in place.
    expect((await loadMembers(an, id))[1].state).toBe(state)
  }
  // After the removal, 'RemovedFormer' has no "accept" transition, so an old invitation cannot
  // bring Binh back.
  const late = answer('acceptAccountProfileInvitation', id)
  expect(await sendRequest(binh.token, late)).toEqual({ error: 'Not allowed' })
})

// The profile does contain an invitation for this test's address, but answerInvitation checks the
// verification before it looks for a member.
test('refuses to accept an invitation with an unverified address', async () => {
  const quynh = await signUp('Quynh')
  const id = await createProfile(quynh, 'FAMILY')
  await sendRequest(quynh.token, partner('addAccountProfilePartner', id, 'son@example.vn'))
  const { token } = await signUpUnverified('Son')
  const accept = answer('acceptAccountProfileInvitation', id)
  expect(await sendRequest(token, accept)).toEqual({ error: 'Not allowed' })
})

test('does not let a member withdraw an invitation by inviting the same user again', async () => {
  const { people, profileId } = await createSharedProfile('FAMILY', ['Lam', 'Kim'])
  const [lam, kim] = people
  const invite = partner('addAccountProfilePartner', profileId, 'vy@example.vn')
  await sendRequest(lam.token, invite)
  // Read before Kim invites the same address, because that sends another mail.
  const [, token] = /token=(.+)&/.exec(getLatestMailLink()) ?? []
  await sendRequest(kim.token, invite)
  const remove = partner('removeAccountProfilePartner', profileId, 'vy@example.vn')
  // Kim is neither the owner nor the recorded inviter. The invitation was still pending when she
  // repeated it, so Lam remained the inviter.
  expect(await sendRequest(kim.token, remove)).toEqual({ error: 'Not allowed' })
  const join = `mutation { joinAccountProfilePartnerWithToken(
    token: "${token}", emailAddr: "vy@example.vn", memberId: ""
  ) { _id } }`
  // Vy joins with the link from Lam's mail, which shows that neither Kim's invitation nor her
  // refused removal made it invalid.
  expect((await sendRequest((await signUp('Vy')).token, join)).error).toBeUndefined()
})

test('does not let the owner leave or be removed', async () => {
  const { people, profileId } = await createSharedProfile('FAMILY', ['Tam', 'Uyen'])
  const [tam] = people
  // Leaving and removing have separate checks. The owner may remove others, so removal also has to
  // look at the role of the member who is to be removed.
  for (const operation of ['leaveAccountProfilePartner', 'removeAccountProfilePartner']) {
    const go = partner(operation, profileId, tam.address)
    expect(await sendRequest(tam.token, go)).toEqual({ error: 'Not allowed' })
  }
})

test('accepts the link of an invitation once, and does not use it up for a member', async () => {
  const chi = await signUp('Chi')
  const id = await createProfile(chi, 'GROUP')
  await sendRequest(chi.token, partner('addAccountProfilePartner', id, 'other@example.vn'))
  await sendRequest(chi.token, partner('addAccountProfilePartner', id, 'friend@example.vn'))
  const [, token, emailAddr] = /token=(.+)&email=(.+)$/.exec(getLatestMailLink()) ?? []
  const joinAs = (address?: string) => `mutation { joinAccountProfilePartnerWithToken(
    token: "${token}", emailAddr: "${address}", memberId: ""
  ) { _id } }`
  const join = joinAs(emailAddr)
  expect(await sendRequest(null, join)).toEqual({ error: 'Not authorized' })
  const dung = await signUp('Dung')
  // The other address has an open invitation too, but the token was issued for a different one.
  // Both must match.
  expect(await sendRequest(dung.token, joinAs('other@example.vn'))).toEqual({
    error: 'Not allowed',
  })
  // Chi is already an active member, so she just gets the profile back. The link is not redeemed,
  // and Dung can use it next.
  expect((await sendRequest(chi.token, join)).data.joinAccountProfilePartnerWithToken._id).toBe(id)
  expect((await sendRequest(dung.token, join)).data.joinAccountProfilePartnerWithToken._id).toBe(id)
  expect(await sendRequest((await signUp('Giang')).token, join)).toEqual({ error: 'Not allowed' })
})

test('lets a former member rejoin as the same member, even if another address was invited', async () => {
  const { people, profileId } = await createSharedProfile('GROUP', ['Oanh', 'Phuc'])
  const [oanh, phuc] = people
  const splitFor = people.map(({ id }) => ({ memberId: id, amount: 1 }))
  const bill = await recordTransaction(oanh, { accountProfileId: profileId, amount: 2, splitFor })
  await sendRequest(phuc.token, partner('leaveAccountProfilePartner', profileId, phuc.address))
  const chat = `{ getChatList(
    chatFilter: { accountProfileId: "${profileId}" }, pagination: { page: 1 }
  ) { chatMessages { threadMessageCount } } }`
  // Phuc has left by now, so this is the chat as a former member sees it. It is the reference for
  // the comparison after the bill is deleted.
  const read = await sendRequest(phuc.token, chat)
  await sendRequest(oanh.token, `mutation { deleteTransaction(_id: "${bill}") { isSuccess } }`)
  // Former members get no notices.
  expect(await sendRequest(phuc.token, chat)).toEqual(read)

  // Adds a third entry, because this address matches neither Oanh nor Phuc.
  await sendRequest(oanh.token, partner('addAccountProfilePartner', profileId, 'work@example.vn'))
  const [, token] = /token=(.+)&/.exec(getLatestMailLink()) ?? []
  const join = `mutation { joinAccountProfilePartnerWithToken(
    token: "${token}", emailAddr: "work@example.vn", memberId: ""
  ) { _id } }`
  expect((await sendRequest(phuc.token, join)).error).toBeUndefined()
  // Phuc's old entry goes from 'Leaved' through 'PendingFormer' to 'Accepted', while the entry for
  // the work address becomes 'Removed'. The bill was split by user id, so he must not end up with
  // two active entries.
  expect((await loadMembers(oanh, profileId)).map(({ state }: { state: string }) => state)).toEqual(
    ['Accepted', 'Accepted', 'Removed'],
  )
})

test('makes another member the owner of a profile when its owner deletes the account', async () => {
  const { people, profileId } = await createSharedProfile('FAMILY', ['Hoa', 'Khanh', 'Lan'])
  const [hoa, khanh] = people
  await hoa.device.call('wipeAccount', hoa.token)
  // Hoa keeps her place and her visible name, but loses the role of owner to Khanh. Khanh did not
  // invite Lan, hence 'SharedByOthers' even though Khanh is now the owner.
  expect(await loadMembers(khanh, profileId)).toEqual([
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

test('limits a profile to ten members, and shows its jars in the main currency', async () => {
  const mai = await signUp('Mai')
  const id = await createProfile(mai, 'FAMILY', 'USD')
  await addMember(mai, await signUp('Nam'), id)
  // Mai, Nam and these eight make ten. Nobody accepts the eight invitations, so this also shows
  // that pending members count towards the limit.
  for (const name of ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h']) {
    const invite = partner('addAccountProfilePartner', id, `${name}@example.vn`)
    expect((await sendRequest(mai.token, invite)).error).toBeUndefined()
  }
  const eleventh = partner('addAccountProfilePartner', id, 'i@example.vn')
  expect(await sendRequest(mai.token, eleventh)).toEqual({ error: 'Not allowed' })

  // Recorded while USD is the main currency, so that the jar below has to be shown in a currency
  // other than the one it was filled under.
  await recordTransaction(mai, { accountProfileId: id, type: 'INCOME', amount: 10 })
  const change = `mutation { updateAccountProfile(
    _id: "${id}", currencies: [{ code: "VND", type: "DEFAULT" }, { code: "USD", type: "SUB" }]
  ) { currencies { code type } } }`
  expect((await sendRequest(mai.token, change)).data.updateAccountProfile.currencies).toEqual([
    { code: 'VND', type: 'DEFAULT' },
    { code: 'USD', type: 'SUB' },
  ])
  const jars = `{ budgetJarsByAcctProfile(accountProfileId: "${id}") { amount currency } }`
  const { data } = await sendRequest(mai.token, jars)
  expect(data.budgetJarsByAcctProfile[0]).toEqual({ amount: 139_700, currency: 'VND' })
})

test('creates a profile or pin once if the request is repeated', async () => {
  const nga = await signUp('Nga')
  const accountProfileId = await createProfile(nga, 'FAMILY')
  const mutations = [
    'addPremiumAccountProfile(accountProfile: { name: "Home", profileType: "FAMILY" })',
    `createPinpage(pinpage: {
      accountProfileId: "${accountProfileId}", title: "June", screen: { name: "REPORT" }
    })`,
  ]
  for (const mutation of mutations) {
    // The alias "made" gives both mutations the same answer shape. The creation id travels in the
    // extensions of the request, not in its arguments.
    const create = async (extensions: object) =>
      (await sendRequest(nga.token, `mutation { made: ${mutation} { _id } }`, {}, extensions)).data
        .made._id
    const first = await create({ creationId: `${mutation} 1` })
    expect(await create({ creationId: `${mutation} 1` })).toBe(first)
    // The input is identical, so only the new creation id makes this a separate record.
    expect(await create({ creationId: `${mutation} 2` })).not.toBe(first)
  }
})

/*
 * Tests access rights by sending the sample request of each operation that is not public, filled
 * with ids of the owner's records, as callers with different rights. The operations that are not
 * refused are then compared with exact lists, so a right that is gained or lost by mistake fails a
 * test. All tests share the profile and records created at the start, and some requests change
 * them, so the order of the tests matters.
 */
import { publicOperations } from './operations.ts'
import {
  sendRequest,
  signUp,
  startTestServer,
  stopTestServer,
  type TestUser,
} from './test/clients.ts'
import { createSharedProfile, recordTransaction, storeMessage } from './test/records.ts'
import { type Operation, sampleRequests } from './test/sampleRequests.ts'

let owner: TestUser
let member: TestUser
let other: TestUser
let stranger: TestUser
let profileId: string
let transactionId: string
let pinId: string
/**
 * The id is chosen here, so the message can be stored and requested without reading its id back
 * first.
 */
const messageId = 'a-message-of-the-owner'

beforeAll(async () => {
  await startTestServer()
  const family = await createSharedProfile('FAMILY', ['Owner', 'Member', 'Other'])
  ;[owner, member, other] = family.people
  profileId = family.profileId
  // The stranger has an account but is never added to the family.
  stranger = await signUp('Stranger')
  transactionId = await recordTransaction(owner, { accountProfileId: profileId, amount: 5 })
  const pins = await sendRequest(
    owner.token,
    `{ getPinpages(accountProfileId: "${profileId}") { _id } }`,
  )
  // No pin page is created here. The test relies on the new profile already having at least one.
  pinId = pins.data.getPinpages[0]._id
  await storeMessage(owner, { _id: messageId, accountProfileId: profileId })
})
afterAll(() => stopTestServer())

/** Sends a request with the ids of records that belong to the owner. */
function requestOwnersData({ name, query, variables }: Operation, token: string | null) {
  // The first matching pattern decides the _id, and an operation that matches none gets the id of
  // the profile. The last pattern leaves out the first letter to match both Pinpage and pinpage.
  const ids: [pattern: RegExp, id: string][] = [
    [/ChatMessage|ChatTransactionMembers/, messageId],
    [/^(transactionDetail|(update|delete)Transaction)$/, transactionId],
    [/inpage/, pinId],
  ]
  // One record is offered under several field names, because operations name their inputs
  // differently. A field that is not listed here is sent as undefined.
  const values: Record<string, unknown> = {
    _id: ids.find(([pattern]) => pattern.test(name))?.[1] ?? profileId,
    _ids: [messageId],
    ids: [messageId],
    accountProfileId: profileId,
    userId: owner.id,
    emailAddr: member.address,
    chatHistoryId: messageId,
    originChatHistoryId: messageId,
    isChatReply: true,
  }
  return sendRequest(
    token,
    query,
    variables((field) => values[field]),
  )
}

/** Returns the names of the operations that are not refused with one of these errors. */
async function findAllowed(token: string | null, requested: Operation[], refusals: RegExp) {
  const names: string[] = []
  // The requests run one after another, because they can change the same records. An operation
  // that fails with a different error also counts as allowed, so the refusals have to name the
  // exact messages.
  for (const operation of requested) {
    const { error = '' } = await requestOwnersData(operation, token)
    if (!refusals.test(error)) names.push(operation.name)
  }
  return names.sort()
}

/**
 * A new sample request is included automatically. If its result differs from the lists below, the
 * tests fail until its rights are written down.
 */
const authenticatedOperations = sampleRequests.filter(({ name }) => !(name in publicOperations))

test.each([
  ['a missing token', null],
  ["the guest's token", 'trial-user'],
  ['an unknown token', 'x'.repeat(43)],
])('allows only public operations with %s', async (_, token) => {
  expect(await findAllowed(token, authenticatedOperations, /^Not authorized$/)).toEqual([])
})

/** Operations that every account may use, because they only access the caller's own data. */
const OWN_DATA_OPERATIONS = [
  'addPremiumAccountProfile',
  'analyzeTransactionMessage',
  'generateMiscResponse',
  'getMiscResponse',
  'notificationSettings',
  'removeDeviceToken',
  'saveDeviceToken',
  'upsertNotificationSettings',
]

test('refuses a stranger access to a profile, its chat and its members', async () => {
  // A stranger may also be told that the profile does not exist. The tests with members accept
  // only "Not allowed", so there the other message would count as access.
  const refusals = /^(Not allowed|accountProfile not found)$/
  // The answer is sorted, so OWN_DATA_OPERATIONS itself has to stay in alphabetical order.
  expect(await findAllowed(stranger.token, authenticatedOperations, refusals)).toEqual(
    OWN_DATA_OPERATIONS,
  )
})

test('lets a removed member read the past, but change nothing', async () => {
  const remove = `mutation { removeAccountProfilePartner(
    accountProfileId: "${profileId}", emailAddr: "${member.address}"
  ) { isSuccess } }`
  // The removal has to come before the next record, so that the payment of 7 is made after the
  // membership ended and the payment of 5 before.
  await sendRequest(owner.token, remove)
  const later = await recordTransaction(owner, { accountProfileId: profileId, amount: 7 })

  expect(await findAllowed(member.token, authenticatedOperations, /^Not allowed$/)).toEqual(
    [
      ...OWN_DATA_OPERATIONS,
      'accountProfileMemberTotalDebtReceivableAmounts',
      'budgetJarsByAcctProfile',
      'chatListTransaction',
      'filterTransactions',
      'getAccountProfileMembersShared',
      'getChatList',
      'getFilterTransactionTags',
      'getPinpages',
      'homePageAccountProfileExpenseTransactionAmountByCategoryReport',
      'homePageAccountProfileIncomeTransactionAmountByCategoryReport',
      'homePageAccountProfileMemberDebtAmountToOthersReport',
      'homePageAccountProfileMemberReceivableAmountFromOthersReport',
      'homePagePinPages',
      'incomeJarBudgeting',
      'totalBudgetJarAmount',
      'totalExpenseIncomeAmounts',
      'transactionDetail',
      'transactionReport',
      'userReadAllChatMessages',
      'userReadAllMainChatMessages',
    ].sort(),
  )
  const list = `{ filterTransactions(
    filterSortParams: { filter: { accountProfileId: "${profileId}" } }, pagination: { page: 1 }
  ) { transactionGroups { transactions { _id } } } }`
  const { data } = await sendRequest(member.token, list)
  // Only the payment of 5 may be listed. The request for the details below checks that the later
  // one cannot be reached by its id either.
  expect(data.filterTransactions.transactionGroups[0].transactions).toEqual([
    { _id: transactionId },
  ])
  const detail = await sendRequest(member.token, `{ transactionDetail(_id: "${later}") { _id } }`)
  expect(detail.error).toBe('Not allowed')
})

test("refuses a member access to other members' data and to the rights of the owner", async () => {
  // Leaving would end the member's rights, and inviting somebody gives the right to remove them.
  const requested = authenticatedOperations.filter(
    ({ name }) => !/^(leave|add)AccountProfilePartner$/.test(name),
  )
  // Requests that are allowed here are really carried out on the shared records. A test that needs
  // these records unchanged has to run before this one.
  const allowed = await findAllowed(other.token, requested, /^Not allowed$/)
  const refused = requested.map(({ name }) => name).filter((name) => !allowed.includes(name))
  expect(refused.sort()).toEqual([
    'createChatMessageAndReply',
    'createChatMessages',
    'createChatReplies',
    'declineAccountProfileInvitation',
    'generateMiscThreadResponse',
    'getAccountProfilesByUserId',
    'getChatThreadMessages',
    'getFullUser',
    'joinAccountProfilePartnerWithToken',
    'markGlobalChatMessageRead',
    'readChatMessage',
    'removeAccountProfile',
    'removeAccountProfilePartner',
    'removePinpage',
    'suggestTags',
    'updateChatMessage',
    'updateChatTransactionMembers',
    'updatePinpage',
    'updateUser',
    'userCreateGlobalChatMessages',
    'userReadAllThreadChatMessages',
    'userReadChatMessage',
    'userReadChatThread',
    'userReadMainChatMessages',
    'userReadThreadChatMessages',
  ])
  // The last argument puts the record in the thread of the owner's message. Being a member of the
  // profile is not enough for that.
  const recordInOwnersThread = recordTransaction(
    other,
    { accountProfileId: profileId, amount: 1 },
    messageId,
  )
  await expect(recordInOwnersThread).rejects.toThrow('Not allowed')
})

import { openOperations } from './operations.ts'
import { ask, type Person, signUp, startTestServer, stopTestServer } from './test/clients.ts'
import { type Operation, operations } from './test/documents.ts'
import { record, shareProfile, write } from './test/family.ts'

let owner: Person
let member: Person
let other: Person
let stranger: Person
let profileId: string
let transactionId: string
let pinId: string
const messageId = 'a-message-of-the-owner'

beforeAll(async () => {
  await startTestServer()
  const family = await shareProfile('FAMILY', ['Owner', 'Member', 'Other'])
  ;[owner, member, other] = family.people
  profileId = family.profileId
  stranger = await signUp('Stranger')
  transactionId = await record(owner, { accountProfileId: profileId, amount: 5 })
  const pins = await ask(owner.token, `{ getPinpages(accountProfileId: "${profileId}") { _id } }`)
  pinId = pins.data.getPinpages[0]._id
  await write(owner, { _id: messageId, accountProfileId: profileId })
})
afterAll(() => stopTestServer())

/** Asks for something of the owner's, whatever the operation can name. */
function askForOwners({ name, query, variables }: Operation, token: string | null) {
  const ids: [pattern: RegExp, id: string][] = [
    [/ChatMessage|ChatTransactionMembers/, messageId],
    [/^(transactionDetail|(update|delete)Transaction)$/, transactionId],
    [/inpage/, pinId],
  ]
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
  return ask(
    token,
    query,
    variables((field) => values[field]),
  )
}

/** The operations that do not refuse in one of these words. */
async function answered(token: string | null, asked: Operation[], refusals: RegExp) {
  const names: string[] = []
  for (const operation of asked) {
    const { error = '' } = await askForOwners(operation, token)
    if (!refusals.test(error)) names.push(operation.name)
  }
  return names.sort()
}

const closed = operations.filter(({ name }) => !(name in openOperations))

test.each([
  ['a missing token', null],
  ["the guest's token", 'trial-user'],
  ['an unknown token', 'x'.repeat(43)],
])('%s opens nothing but what is open to anyone', async (_, token) => {
  expect(await answered(token, closed, /^Not authorized$/)).toEqual([])
})

/** They name nobody's data but the caller's own. */
const OWN_MATTERS = [
  'addPremiumAccountProfile',
  'analyzeTransactionMessage',
  'generateMiscResponse',
  'getMiscResponse',
  'notificationSettings',
  'removeDeviceToken',
  'saveDeviceToken',
  'upsertNotificationSettings',
]

test('a stranger gets nothing of a profile, its chat or its members', async () => {
  const refusals = /^(Not allowed|accountProfile not found)$/
  expect(await answered(stranger.token, closed, refusals)).toEqual(OWN_MATTERS)
})

test('a removed member reads the past and changes nothing', async () => {
  const remove = `mutation { removeAccountProfilePartner(
    accountProfileId: "${profileId}", emailAddr: "${member.address}"
  ) { isSuccess } }`
  await ask(owner.token, remove)
  const later = await record(owner, { accountProfileId: profileId, amount: 7 })

  expect(await answered(member.token, closed, /^Not allowed$/)).toEqual(
    [
      ...OWN_MATTERS,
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
  const { data } = await ask(member.token, list)
  expect(data.filterTransactions.transactionGroups[0].transactions).toEqual([
    { _id: transactionId },
  ])
  const detail = await ask(member.token, `{ transactionDetail(_id: "${later}") { _id } }`)
  expect(detail.error).toBe('Not allowed')
})

test('an ordinary member takes part, and leaves the others and what is theirs alone', async () => {
  // Who has left takes no part any more, and who has invited somebody may remove them.
  const asked = closed.filter(({ name }) => !/^(leave|add)AccountProfilePartner$/.test(name))
  const allowed = await answered(other.token, asked, /^Not allowed$/)
  const refused = asked.map(({ name }) => name).filter((name) => !allowed.includes(name))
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
  const intoForeignThread = record(other, { accountProfileId: profileId, amount: 1 }, messageId)
  await expect(intoForeignThread).rejects.toThrow('Not allowed')
})

/*
 * Gives tests a short way to reach a shared profile with transactions, using the same GraphQL
 * requests for each step. `createSharedProfile` chains sign-up, profile creation and joining, and
 * returns the people together with the profile id that later requests need. Errors come back from
 * `sendRequest` as values, and `recordTransaction` is the helper that throws them.
 */
import { sendRequest, signUp, type TestUser } from './clients.ts'

const CREATE_PROFILE = `mutation ($accountProfile: AccountProfileInput!) {
  addPremiumAccountProfile(accountProfile: $accountProfile) { _id }
}`
const INVITE = `mutation ($id: String!, $address: String!) {
  addAccountProfilePartner(accountProfileId: $id, emailAddr: $address) { isSuccess }
}`
const ACCEPT = `mutation ($id: String!) {
  acceptAccountProfileInvitation(accountProfileId: $id) { state }
}`
const WRITE = `mutation ($chatMessages: [ChatMessageInput]!) {
  createChatMessages(chatMessages: $chatMessages) { isSuccess }
}`
const RECORD = `mutation ($transaction: TransactionInput!, $chatHistoryId: String) {
  createTransaction(transaction: $transaction, chatHistoryId: $chatHistoryId) { _id }
}`

/**
 * The profile gets `code` as its single currency. The id is read straight from the answer, so a
 * refused request fails here with a type error instead of the server's message.
 */
export async function createProfile(owner: TestUser, profileType: string, code = 'VND') {
  const currencies = [{ code, type: 'DEFAULT' }]
  const accountProfile = { name: 'Home', profileType, currencies }
  const { data } = await sendRequest(owner.token, CREATE_PROFILE, { accountProfile })
  return data.addPremiumAccountProfile._id as string
}

export async function addMember(inviter: TestUser, member: TestUser, id: string): Promise<void> {
  await sendRequest(inviter.token, INVITE, { id, address: member.address })
  await sendRequest(member.token, ACCEPT, { id })
}

/** Creates users who share a profile. The first one is its owner. */
export async function createSharedProfile<Names extends [string, ...string[]]>(
  profileType: string,
  names: Names,
) {
  const people: TestUser[] = []
  // Must stay sequential: `signUp` verifies the address with the latest mail link, which parallel
  // sign-ups would mix up.
  for (const name of names) people.push(await signUp(name))
  const [owner, ...members] = people as [TestUser, ...TestUser[]]
  const profileId = await createProfile(owner, profileType)
  for (const member of members) await addMember(owner, member, profileId)
  // The cast keeps one place for each name, so ['An', 'Binh'] gives a pair of users that a test
  // can destructure without checks for undefined.
  return { people: people as { [Place in keyof Names]: TestUser }, profileId }
}

export async function recordTransaction(
  person: TestUser,
  transaction: object,
  chatHistoryId?: string,
  extensions?: object,
): Promise<string> {
  // Without a `chatHistoryId`, the key is undefined and `JSON.stringify` leaves it out of the
  // request.
  const variables = { transaction, chatHistoryId }
  const { data, error } = await sendRequest(person.token, RECORD, variables, extensions)
  if (error) throw new Error(error)
  return data.createTransaction._id
}

/** Stores a message to the assistant, as the app does. */
export const storeMessage = (person: TestUser, message: object) =>
  sendRequest(person.token, WRITE, { chatMessages: [message] })

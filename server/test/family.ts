/*
 * Prepares profiles, members and transactions for tests through GraphQL requests, each sent with
 * the token of the person who acts. `shareProfile` combines the steps: sign up everyone, let the
 * first person create the profile, then let the others join. The profile id it returns goes into
 * the transactions and messages that a test sends afterwards.
 */
import { ask, type Person, signUp } from './clients.ts'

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

export async function createProfile(owner: Person, profileType: string, code = 'VND') {
  const currencies = [{ code, type: 'DEFAULT' }]
  const accountProfile = { name: 'Home', profileType, currencies }
  const { data } = await ask(owner.token, CREATE_PROFILE, { accountProfile })
  return data.addPremiumAccountProfile._id as string
}

/**
 * The two requests need different tokens: the inviter sends the invitation, and only then can the
 * member accept it.
 */
export async function letJoin(inviter: Person, member: Person, id: string): Promise<void> {
  await ask(inviter.token, INVITE, { id, address: member.address })
  await ask(member.token, ACCEPT, { id })
}

/** Creates users who share a profile. The first one is its owner. */
export async function shareProfile<Names extends [string, ...string[]]>(
  profileType: string,
  names: Names,
) {
  const people: Person[] = []
  // Signs up one person at a time, because `signUp` reads the link from the latest mail. In
  // parallel, one person could pick up the mail of another.
  for (const name of names) people.push(await signUp(name))
  const [owner, ...members] = people as [Person, ...Person[]]
  const profileId = await createProfile(owner, profileType)
  for (const member of members) await letJoin(owner, member, profileId)
  return { people: people as { [Place in keyof Names]: Person }, profileId }
}

export async function record(
  person: Person,
  transaction: object,
  chatHistoryId?: string,
  extensions?: object,
): Promise<string> {
  const variables = { transaction, chatHistoryId }
  const { data, error } = await ask(person.token, RECORD, variables, extensions)
  // Turns a returned error into an exception, so a test can expect a refusal by its message.
  if (error) throw new Error(error)
  return data.createTransaction._id
}

/** Stores a message to the assistant, as the app does. */
export const write = (person: Person, message: object) =>
  ask(person.token, WRITE, { chatMessages: [message] })

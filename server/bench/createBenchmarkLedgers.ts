/*
 * Fills the database with a family and a group ledger for measurements. People and profiles are
 * created first, at a simulated time before the first transaction. A loop then moves the simulated
 * time forward and records one transaction in both ledgers at each step. The age of a step also
 * serves as the turn number that selects notes, categories, tags, amounts and people, so the same
 * count gives the same content apart from ids and dates.
 */
import type { Account } from '../accounts/account.ts'
import { createAccount } from '../accounts/createAccount.ts'
import { executeSql } from '../base/database.ts'
import { createId } from '../base/secrets.ts'
import { sql } from '../base/sql.ts'
import { HOUR, now, runWithSimulatedTime } from '../base/time.ts'
import { storeAppMessage } from '../chat/storeMessages.ts'
import type { Profile } from '../profiles/profile.ts'
import { createProfile } from '../profiles/saveProfile.ts'
import { answerInvitation, inviteMember } from '../profiles/sharing.ts'
import { createTransaction } from '../transactions/saveTransaction.ts'

const NOTES = ['Ăn trưa với đồng nghiệp', 'Tiền điện tháng này', 'Coffee', 'Bus ticket home']
const CATEGORIES = ['necessities', 'play', 'education', 'give', 'active-income']
/**
 * Has as many entries as `CATEGORIES`, so a category keeps the same tags: "necessities" comes with
 * "food & beverage", and "education" with "transportation" and "work".
 */
const TAGS = [['food & beverage'], [], ['transportation', 'work'], [], []]

type People = readonly [Account, ...Account[]]

/**
 * Starts again at the first item after the last one. The list must not be empty: the index would
 * be NaN and the result undefined, despite the cast.
 */
const pickInTurn = <Item>(items: readonly [Item, ...Item[]] | Item[], turn: number) =>
  items[turn % items.length] as Item

const createPerson = (name: string): Account =>
  createAccount({ name, address: `${name}@example.com`, passwordHash: null, isVerified: true })

function createSharedProfile([owner, ...members]: People, profileType: string): Profile {
  const currencies = [{ code: 'VND', type: 'DEFAULT' }]
  const profile = createProfile(owner, { name: 'Home', profileType, currencies })
  for (const member of members) {
    // The invitation has to exist before the member can accept it.
    inviteMember(owner, profile._id, member.address)
    answerInvitation(member, profile._id, 'accept')
  }
  return profile
}

/**
 * Records a transaction in the family profile. Every second transaction
 * comes from a chat message, and every twentieth is in dollars.
 */
function recordInFamily(actor: Account, accountProfileId: string, turn: number): void {
  const category = pickInTurn(CATEGORIES, turn)
  const description = `${pickInTurn(NOTES, turn)} ${turn}`
  // Odd turns get a message. It is stored first, and the transaction then receives the same id.
  // Turns that are divisible by 20 are even, so the transactions in dollars have no message.
  const messageId = turn % 2 ? createId() : undefined
  if (messageId) {
    const payload = [{ payloadType: 'TEXT', texts: [description] }]
    storeAppMessage(actor, { _id: messageId, payload }, { accountProfileId })
  }
  const transaction = {
    accountProfileId,
    description,
    category,
    type: category === 'active-income' ? 'INCOME' : 'EXPENSE',
    amount: (turn % 997) + 1,
    currency: turn % 20 ? 'VND' : 'USD',
    tags: pickInTurn(TAGS, turn),
  }
  createTransaction(actor, transaction, messageId)
}

/**
 * Records a bill that all members share. Every tenth transaction is money that one member sends to another instead.
 */
function recordInGroup(people: People, accountProfileId: string, turn: number): void {
  // Multiplying the share by the number of members makes the shares add up exactly. In turn 7,
  // each of three members owes 8 of 24.
  const sharePerMember = (turn % 997) + 1
  const description = `${pickInTurn(NOTES, turn)} ${turn}`
  const transaction = { accountProfileId, description, amount: sharePerMember * people.length }
  const bill = { splitFor: people.map(({ _id }) => ({ memberId: _id, amount: sharePerMember })) }
  // The recipient is the person after the sender, so nobody sends money to themselves as long as
  // there are at least two people. In turn 10 of three people, the second sends 33 to the third.
  const transfer = { type: 'SEND_MONEY', recipient: { memberId: pickInTurn(people, turn + 1)._id } }
  createTransaction(pickInTurn(people, turn), { ...transaction, ...(turn % 10 ? bill : transfer) })
}

/**
 * Creates a family profile and a group profile with `transactionCount` transactions each. There is one transaction
 * every three hours, up to the current time.
 */
export function createBenchmarkLedgers(transactionCount: number) {
  // Read before any time is simulated, so that all ages count from the real present.
  const end = now()
  const getTimeAtAge = (age: number) => end - age * 3 * HOUR
  // One step older than the first transaction. With 8 transactions, the profiles are 27 hours old,
  // the first transaction is 24 hours old and the last is 3 hours old.
  const { family, group, couple, friends } = runWithSimulatedTime(
    getTimeAtAge(transactionCount + 1),
    () => {
      const couple: People = [createPerson('an'), createPerson('binh')]
      const friends: People = [...couple, createPerson('chi')]
      return {
        couple,
        friends,
        family: createSharedProfile(couple, 'FAMILY'),
        group: createSharedProfile(friends, 'GROUP'),
      }
    },
  )
  // Counts down, so that records are stored from the oldest to the newest, as in real use.
  for (let age = transactionCount; age > 0; age--) {
    // The work must be synchronous, because the simulated time ends as soon as this function
    // returns.
    runWithSimulatedTime(getTimeAtAge(age), () => {
      recordInFamily(pickInTurn(couple, age), family._id, age)
      recordInGroup(friends, group._id, age)
    })
  }
  // In real chats, most messages are already read.
  executeSql(sql`UPDATE chat SET doc = json_set(doc, '$.isUserRead', json('true'))`)
  // The couple are the first two friends, so this list covers the members of both profiles.
  return { friends, family, group }
}

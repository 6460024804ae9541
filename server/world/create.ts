/*
 * Records a sample world through the ordinary operations for accounts, profiles and transactions,
 * so sums, history, chats and jars follow from them. createWorld hashes the shared password, then
 * creates the people and fills their profiles inside one transaction. Payments, repayments and
 * news are first described as happenings; fill sorts them by time and runs them one after the
 * other. The order matters because later steps read what earlier ones left, such as the jar that
 * bookJourney spends from.
 */
import { readFileSync } from 'node:fs'
import { GROUP_BY, ORDER_BY, SORT_BY } from '../../src/core/constants/sortCodes.ts'
import { FILTER_TRANSACTION } from '../../src/core/constants/transactions.ts'
import { type Account, accounts } from '../accounts/account.ts'
import { hashPassword } from '../accounts/password.ts'
import { createAccount } from '../accounts/signUp.ts'
import { transaction } from '../base/database.ts'
import { fingerprint, newId } from '../base/secrets.ts'
import { at, DAY, HOUR } from '../base/time.ts'
import { chatRecords } from '../chat/records.ts'
import { markRead, storeMessage } from '../chat/write.ts'
import { storePicture } from '../http/pictures.ts'
import { jarOperations } from '../jars/operations.ts'
import { announceFeature } from '../notices/announcements.ts'
import { FEATURES } from '../pages/tutorials.ts'
import { pinOperations } from '../pins/operations.ts'
import { mainCurrency, type Profile } from '../profiles/profile.ts'
import { answerInvitation, invite } from '../profiles/sharing.ts'
import { createProfile } from '../profiles/write.ts'
import { settings } from '../settings.ts'
import { createTransaction, deleteTransaction, updateTransaction } from '../transactions/write.ts'
import { DAYS, inTurn, type Payment, paymentsUntil } from './calendar.ts'
import { PEOPLE, type PersonKey, WORLD_PASSWORD } from './people.ts'
import { FAMILY, GROUP, OWN, TRANSFERS } from './records.ts'

type People = Record<PersonKey, Account>

/** Something that happened at some time; everything runs in the order of the times. */
interface Happening {
  time: number
  /**
   * Does its work only when fill calls it, so building the list stores nothing.
   */
  run: () => void
}

/** An address like those of uploaded pictures; phones nearby, which cannot reach it, show an animal. */
const pictureOf = (key: PersonKey) =>
  `http://localhost:${settings.port}/files/${storePicture(readFileSync(`server/world/pictures/${key}.webp`))}`

function createPeople(passwordHash: string): People {
  const create = (key: PersonKey) => {
    const { language, ...person } = PEOPLE[key]
    const account = createAccount({ ...person, passwordHash, isVerified: true })
    // The path of the picture is relative, so the process must run in the directory that contains
    // `server`.
    const picture = pictureOf(key)
    // Stored a second time with the extra fields and returned in that form, since these objects
    // serve as the actors from here on.
    const settled = { ...account, language, picture, isReadTutorial: true }
    accounts.put(settled)
    return settled
  }
  return { an: create('an'), binh: create('binh'), chi: create('chi'), dung: create('dung') }
}

/**
 * The main currency comes first as DEFAULT and stays in the SUB list too: for 'VND' the codes are
 * VND, USD, VND, EUR.
 */
const currencies = (main: string) => [
  { code: main, type: 'DEFAULT' },
  ...['USD', 'VND', 'EUR'].map((code) => ({ code, type: 'SUB' })),
]

/**
 * Each member is invited and accepts at once; without the answer the invitation would stay open,
 * as the one to the football group does.
 */
function share(profile: Profile, owner: Account, members: Account[]): void {
  for (const member of members) {
    invite(owner, profile._id, member.address)
    answerInvitation(member, profile._id, 'accept')
  }
}

/** As people write it to the assistant: "Coffee $3.2", "Đi chợ 215k". */
const say = (text: string, amount: number, currency: string) =>
  currency === 'VND' ? `${text} ${amount / 1000}k` : `${text} $${amount}`

/** Records a payment: small ones are told to the assistant, large and shared ones go through the form. */
function pay(people: People, profile: Profile, { habit, time, turn }: Payment): Happening {
  // Person and purchase turn independently: with the group's four people and eight things, turn 5
  // gives the second person, dung, and the sixth thing, the barbecue for 980,000.
  const actor = people[inTurn(habit.who, turn)]
  const [description, amount] = inTurn(habit.what, turn)
  const isGroup = profile.profileType === 'GROUP'
  const members = Object.values(people)
  return {
    time,
    run() {
      // The id serves twice, for the chat message and as the paymentId from which the
      // transaction's id is derived. Habits on fixed days and group payments send no message, and
      // their transactions get an id from newId.
      const said = habit.every && !isGroup ? newId() : undefined
      if (said) {
        const texts = [say(description, amount, mainCurrency(profile))]
        const payload = [{ payloadType: 'TEXT', texts }]
        storeMessage(actor, { _id: said, payload }, { accountProfileId: profile._id })
      }
      // In the group the amount is split equally among all four people, the payer included:
      // 840,000 gives 210,000 each.
      createTransaction(
        actor,
        {
          accountProfileId: profile._id,
          description,
          amount,
          type: isGroup ? 'GROUP_EXPENSE' : habit.type,
          category: habit.category,
          currency: habit.currency,
          tags: [...(habit.tags ?? [])],
          splitFor: isGroup
            ? members.map(({ _id }) => ({ memberId: _id, amount: amount / members.length }))
            : [],
        },
        said,
      )
    },
  }
}

/** The money that members of the group paid back, month after month. */
function payBack(people: People, group: Profile, now: number): Happening[] {
  return TRANSFERS.flatMap(({ from, to, on, amount, text }) => {
    // The transfer takes the form of a habit so that paymentsUntil can work out its dates; only
    // the time of each result is used. With hour 20 the minute is 140 % 60 = 20, so it falls at
    // 20:20.
    const habit = { who: [from], what: [[text, amount]], on: [on], hour: 20 } as const
    return paymentsUntil(now, [habit]).map(({ time }) => ({
      time,
      run() {
        createTransaction(people[from], {
          accountProfileId: group._id,
          type: 'SEND_MONEY',
          description: text,
          amount,
          recipient: { memberId: people[to]._id },
        })
      },
    }))
  })
}

/** A pinned view of the history, as the app saves it. */
function pinHistory(
  account: Account,
  profile: Profile,
  title: string,
  codes: Record<string, string[]>,
) {
  const off = { 'show-deleted-transactions': ['false'], 'show-no-longer-involved': ['false'] }
  // Codes from the caller come last and win over the defaults. A filter without codes is still
  // saved, with an empty list.
  const chosen: Record<string, string[]> = { ...off, ...codes }
  pinOperations.createPinpage(
    {
      pinpage: {
        accountProfileId: profile._id,
        title,
        iconName: 'report',
        color: 'ACCENT5',
        screen: { name: 'TRANSACTION_HISTORY', path: '/transaction-history-pin', params: '{}' },
        filters: FILTER_TRANSACTION.map(({ key }) => ({ type: key, codes: chosen[key] ?? [] })),
        sort: { type: SORT_BY.date, orderBy: ORDER_BY.newToOld, groupBy: GROUP_BY.date },
      },
    },
    account,
  )
}

/** Warns when little is left for pleasure. */
function watchJars(account: Account, profile: Profile, threshold: number): void {
  const { _id: accountProfileId } = profile
  const jars = jarOperations.budgetJarsByAcctProfile({ accountProfileId }, account)
  // Amounts and percentages go back as they were read. Every jar gets the threshold, but the
  // reminder is on for 'play' alone.
  const budgetJars = jars.map(({ _id, type, amount, incomeAutoSplitPercent }) => ({
    _id,
    type,
    amount,
    incomeAutoSplitPercent,
    lowBudgetThreshold: { amount: threshold, isReminded: type === 'play' },
  }))
  const currency = mainCurrency(profile)
  jarOperations.updateBudgetJars({ accountProfileId, currency, budgetJars }, account)
}

/** A journey that leaves little in its jar. */
function bookJourney(actor: Account, { _id: accountProfileId }: Profile): void {
  const jars = jarOperations.budgetJarsByAcctProfile({ accountProfileId }, actor)
  // Read when the journey happens, after earlier payments have moved the jar. The price is rounded
  // down to whole millions: 3,700,000 saved gives a price of 3,000,000 and leaves 700,000, under
  // the 2,000,000 threshold that fill sets for the family. A missing jar counts as 0.
  const saved = jars.find(({ type }) => type === 'play')?.amount ?? 0
  createTransaction(actor, {
    accountProfileId,
    description: 'Vé máy bay đi Đà Nẵng',
    amount: Math.floor(saved / 1_000_000) * 1_000_000,
    category: 'play',
  })
}

/** What makes the last days lively: a correction, a deletion, a warning, an invitation, a new tutorial. */
function latestNews(people: People, family: Profile, now: number): Happening[] {
  const { an, binh, chi, dung } = people
  const buy = (actor: Account, description: string, amount: number) =>
    createTransaction(actor, { accountProfileId: family._id, description, amount })
  return [
    {
      time: now - 30 * HOUR,
      run: () => FEATURES.filter(({ type }) => type === 'Common').forEach(announceFeature),
    },
    {
      time: now - 26 * HOUR,
      run() {
        const { _id } = buy(binh, 'Sửa xe máy', 350_000)
        updateTransaction(chi, _id, { tags: ['xe cộ'] })
      },
    },
    {
      time: now - 20 * HOUR,
      run: () => deleteTransaction(chi, buy(chi, 'Trà sữa', 45_000)._id),
    },
    {
      time: now - 9 * HOUR,
      run: () => bookJourney(chi, family),
    },
    {
      time: now - 5 * HOUR,
      run() {
        const input = { name: 'Football on Friday', profileType: 'GROUP', language: 'en' }
        const football = createProfile(dung, { ...input, currencies: currencies('VND') })
        invite(dung, football._id, an.address)
      },
    },
  ]
}

/** Everybody has read what is older than this. */
const READ_UNTIL = 2 * DAY

function fill(people: People, now: number): void {
  const { an, binh, chi, dung } = people
  // Profiles are created 150 days back, while paymentsUntil starts 149 days back, so each of these
  // profiles is older than the payments recorded in it.
  const [own, family, group] = at(now - DAYS * DAY, () => {
    const create = (name: string, profileType: string, currency: string) =>
      createProfile(an, { name, profileType, language: 'en', currencies: currencies(currency) })
    return [
      create('My money', 'PERSONAL_PREMIUM', 'USD'),
      create('Home', 'FAMILY', 'VND'),
      create('Weekend friends', 'GROUP', 'VND'),
    ] as const
  })
  // Sharing must come before the happenings, since the others record payments in these profiles
  // and have to be members by then.
  at(now - (DAYS - 1) * DAY, () => {
    share(family, an, [binh, chi])
    share(group, an, [binh, chi, dung])
    watchJars(an, own, 100)
    watchJars(an, family, 2_000_000)
    pinHistory(an, own, 'Food this month', {
      'date-range': ['this-month'],
      tags: ['food & beverage'],
    })
    pinHistory(an, family, 'School', { 'date-range': ['this-year'], expense: ['education'] })
    accounts.put({ ...an, latestActiveAccountProfileId: own._id })
  })

  const happenings = [
    ...paymentsUntil(now, OWN).map((payment) => pay(people, own, payment)),
    ...paymentsUntil(now, FAMILY).map((payment) => pay(people, family, payment)),
    ...paymentsUntil(now, GROUP).map((payment) => pay(people, group, payment)),
    ...payBack(people, group, now),
    ...latestNews(people, family, now),
  ]
  // Each habit's own times ascend, but the joined lists overlap, so they need one common order.
  happenings.sort((one, other) => one.time - other.time)
  for (const { time, run } of happenings) at(time, run)

  // What is older than 48 hours is marked as read; messages from the latest news, at most 30 hours
  // old, stay unread.
  const unread = chatRecords.find({ isUserRead: false })
  markRead(unread.filter((record) => record.createdAt < now - READ_UNTIL))
}

/** A small living world for a first start: what it holds was recorded by the rules for everybody. */
export async function createWorld(): Promise<void> {
  // Hashing is awaited up front because the work inside the transaction runs synchronously. All
  // the people share this one hash.
  const passwordHash = await hashPassword(fingerprint(WORLD_PASSWORD))
  transaction(() => fill(createPeople(passwordHash), Date.now()))
  console.log(`A new sample world: sign in as ${PEOPLE.an.address} with ${WORLD_PASSWORD}`)
}

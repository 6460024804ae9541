import { FILTER_TRANSACTION } from '../../src/core/constants/transactions.ts'
import { type Account, accounts } from '../accounts/account.ts'
import { hashPassword } from '../accounts/password.ts'
import { createAccount } from '../accounts/signUp.ts'
import { transaction } from '../base/database.ts'
import { fingerprint, newId } from '../base/secrets.ts'
import { at, DAY, HOUR } from '../base/time.ts'
import { chatRecords } from '../chat/records.ts'
import { markRead, storeMessage } from '../chat/write.ts'
import { jarOperations } from '../jars/operations.ts'
import { announceFeature } from '../notices/announcements.ts'
import { FEATURES } from '../pages/tutorials.ts'
import { pinOperations } from '../pins/operations.ts'
import type { Profile } from '../profiles/profile.ts'
import { answerInvitation, invite } from '../profiles/sharing.ts'
import { createProfile } from '../profiles/write.ts'
import { createTransaction, deleteTransaction, updateTransaction } from '../transactions/write.ts'
import { DAYS, inTurn, type Payment, paymentsUntil } from './calendar.ts'
import { PEOPLE, type PersonKey, WORLD_PASSWORD } from './people.ts'
import { FAMILY, GROUP, OWN, TRANSFERS } from './records.ts'

type People = Record<PersonKey, Account>

/** Something that happened at some time; everything runs in the order of the times. */
interface Happening {
  time: number
  run: () => void
}

const KEYS = Object.keys(PEOPLE) as PersonKey[]

async function hashPasswords(): Promise<Map<PersonKey, string>> {
  const digest = fingerprint(WORLD_PASSWORD)
  const hash = async (key: PersonKey) => [key, await hashPassword(digest)] as const
  return new Map(await Promise.all(KEYS.map(hash)))
}

function createPeople(passwords: Map<PersonKey, string>): People {
  const create = (key: PersonKey) => {
    const { language, ...person } = PEOPLE[key]
    const passwordHash = passwords.get(key) ?? null
    const account = createAccount({ ...person, passwordHash, isVerified: true })
    const settled = { ...account, language, isReadTutorial: true }
    accounts.put(settled)
    return settled
  }
  return { an: create('an'), binh: create('binh'), chi: create('chi'), dung: create('dung') }
}

const currencies = (main: string) => [
  { code: main, type: 'DEFAULT' },
  ...['USD', 'VND', 'EUR'].map((code) => ({ code, type: 'SUB' })),
]

function share(profile: Profile, owner: Account, members: Account[]): void {
  for (const member of members) {
    invite(owner, profile._id, member.address)
    answerInvitation(member, profile._id, 'accept')
  }
}

/** Records a payment; An tells the assistant about the small ones, everybody else uses the form. */
function pay(people: People, profile: Profile, { habit, time, turn }: Payment): Happening {
  const actor = people[inTurn(habit.who, turn)]
  const description = inTurn(habit.texts, turn)
  const amount = inTurn(habit.amounts, turn)
  const isGroup = profile.profileType === 'GROUP'
  const members = Object.values(people)
  return {
    time,
    run() {
      const isTold = profile.profileType === 'PERSONAL_PREMIUM' && habit.every !== undefined
      const said = isTold ? newId() : undefined
      if (said) {
        const payload = [{ payloadType: 'TEXT', texts: [`${description} $${amount}`] }]
        storeMessage(actor, { _id: said, payload }, { accountProfileId: profile._id })
      }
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
    const habit = { who: [from], on: [on], hour: 20, texts: [text], amounts: [amount] } as const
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
        sort: { type: 1, orderBy: 11, groupBy: 1 },
      },
    },
    account,
  )
}

/** Warns when little is left for pleasure. */
function watchJars(account: Account, profile: Profile, threshold: number): void {
  const { _id: accountProfileId, currencies: known } = profile
  const jars = jarOperations.budgetJarsByAcctProfile({ accountProfileId }, account)
  const currency = known.find(({ type }) => type === 'DEFAULT')?.code ?? ''
  const budgetJars = jars.map(({ _id, type, amount, incomeAutoSplitPercent }) => ({
    _id,
    type,
    amount,
    incomeAutoSplitPercent,
    lowBudgetThreshold: { amount: threshold, isReminded: type === 'play' },
  }))
  jarOperations.updateBudgetJars({ accountProfileId, currency, budgetJars }, account)
}

/** What makes the last days lively: a correction, a deletion, an invitation and a new tutorial. */
function latestNews(people: People, family: Profile, now: number): Happening[] {
  const { an, binh, chi, dung } = people
  const buy = (actor: Account, description: string, amount: number) =>
    createTransaction(actor, { accountProfileId: family._id, description, amount })
  return [
    {
      time: now - 30 * HOUR,
      run: () => FEATURES.slice(0, 1).forEach(announceFeature),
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
  const [own, family, group] = at(now - DAYS * DAY, () => {
    const create = (name: string, profileType: string, currency: string) =>
      createProfile(an, { name, profileType, language: 'en', currencies: currencies(currency) })
    return [
      create('My money', 'PERSONAL_PREMIUM', 'USD'),
      create('Home', 'FAMILY', 'VND'),
      create('Flat 12A', 'GROUP', 'VND'),
    ] as const
  })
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
  happenings.sort((one, other) => one.time - other.time)
  for (const { time, run } of happenings) at(time, run)

  const unread = chatRecords.find({ isUserRead: false })
  markRead(unread.filter((record) => record.createdAt < now - READ_UNTIL))
}

/** A small living world for a first start: what it holds was recorded by the rules for everybody. */
export async function createWorld(): Promise<void> {
  const passwords = await hashPasswords()
  transaction(() => fill(createPeople(passwords), Date.now()))
}

/*
 * Builds 150 days of history for four sample accounts: profiles, payments, transfers, chat
 * messages, pins and notices. After the password is hashed, `createSampleData` sets up three
 * profiles and collects events from the payment schedules and from fixed recent times. Collecting
 * only prepares closures; they write nothing until the list is sorted by time and run one by one
 * under simulated time. The order matters: accounts come before profiles, members before the bills
 * that are split between them, and the read marks last, because the events create chat records.
 */
import { readFileSync } from 'node:fs'
import { GROUP_BY, ORDER_BY, SORT_BY } from '../../src/core/constants/sortCodes.ts'
import { FILTER_TRANSACTION } from '../../src/core/constants/transactions.ts'
import { type Account, accounts } from '../accounts/account.ts'
import { createAccount } from '../accounts/createAccount.ts'
import { hashPassword } from '../accounts/password.ts'
import { runInTransaction } from '../base/database.ts'
import { createId, hashSecret } from '../base/secrets.ts'
import { DAY, HOUR, runWithSimulatedTime } from '../base/time.ts'
import { chatRecords } from '../chat/records.ts'
import { markRecordsAsRead, storeAppMessage } from '../chat/storeMessages.ts'
import { storePicture } from '../http/pictures.ts'
import { jarOperations } from '../jars/operations.ts'
import { announceTutorial } from '../notices/announcements.ts'
import { ALL_TUTORIALS } from '../pages/tutorials.ts'
import { pinOperations } from '../pins/operations.ts'
import { getMainCurrency, type Profile } from '../profiles/profile.ts'
import { createProfile } from '../profiles/saveProfile.ts'
import { answerInvitation, inviteMember } from '../profiles/sharing.ts'
import { settings } from '../settings.ts'
import {
  createTransaction,
  deleteTransaction,
  updateTransaction,
} from '../transactions/saveTransaction.ts'
import {
  FAMILY_PAYMENTS,
  GROUP_BILLS,
  GROUP_TRANSFERS,
  PERSONAL_PAYMENTS,
} from './samplePayments.ts'
import { SAMPLE_PASSWORD, SAMPLE_USERS, type SampleUserKey } from './sampleUsers.ts'
import {
  pickInTurn,
  SAMPLE_DAYS,
  type ScheduledPayment,
  schedulePayments,
} from './schedulePayments.ts'

/**
 * Sample payments name their payers, senders and recipients by these keys, and the events look up
 * the acting account here.
 */
type People = Record<SampleUserKey, Account>

/** Creates a part of the sample data. Events run in the order of their times, which are simulated. */
interface SampleEvent {
  time: number
  /**
   * Must finish synchronously, because the loop that runs the events does not await a result.
   */
  run: () => void
}

/**
 * Stores the picture of a sample user and returns its URL. The URL only works on this computer. Other devices
 * show the default picture.
 */
const createPicture = (key: SampleUserKey) =>
  `http://localhost:${settings.port}/files/${storePicture(readFileSync(`server/sampleData/pictures/${key}.webp`))}`

function createAccounts(passwordHash: string): People {
  const create = (key: SampleUserKey) => {
    // The language is kept out of the `createAccount` input and added to the record afterwards,
    // together with the picture and the tutorial flag.
    const { language, ...person } = SAMPLE_USERS[key]
    const account = createAccount({ ...person, passwordHash, isVerified: true })
    const picture = createPicture(key)
    const completed = { ...account, language, picture, isReadTutorial: true }
    accounts.put(completed)
    // Callers need the completed copy: `createSampleData` later spreads `an` into another `put`,
    // and the plain `account` would lack the language, picture and tutorial flag set here.
    return completed
  }
  return { an: create('an'), binh: create('binh'), chi: create('chi'), dung: create('dung') }
}

/**
 * The main currency comes first as DEFAULT and is listed again as SUB: "VND" gives VND, USD, VND,
 * EUR.
 */
const createCurrencies = (main: string) => [
  { code: main, type: 'DEFAULT' },
  ...['USD', 'VND', 'EUR'].map((code) => ({ code, type: 'SUB' })),
]

function addMembers(profile: Profile, owner: Account, members: Account[]): void {
  for (const member of members) {
    // The invitation has to exist before the member can answer it, so each member is invited by
    // address and accepts at once with their own account.
    inviteMember(owner, profile._id, member.address)
    answerInvitation(member, profile._id, 'accept')
  }
}

/** Formats a payment as people write it in the chat: "Coffee $3.2", "Đi chợ 215k". */
const formatMessage = (text: string, amount: number, currency: string) =>
  currency === 'VND' ? `${text} ${amount / 1000}k` : `${text} $${amount}`

/**
 * Creates the event that records a payment. Frequent payments of the
 * family come from chat messages, and all others from the form.
 */
function createPaymentEvent(
  people: People,
  profile: Profile,
  { regularPayment, time, index }: ScheduledPayment,
): SampleEvent {
  // Payer and purchase rotate independently with the same index. With 2 payers and 3 purchases,
  // index 4 picks payer 0 and purchase 1, and the pairs repeat after 6 payments.
  const actor = people[pickInTurn(regularPayment.payers, index)]
  const [description, amount] = pickInTurn(regularPayment.purchases, index)
  const isGroup = profile.profileType === 'GROUP'
  // Bills are split equally between all four people, so this only fits a group that all of them
  // have joined. A bill of 300,000 gives four shares of 75,000. Shares that do not add up to the
  // amount are refused by `applyTransactionInput`.
  const members = Object.values(people)
  return {
    time,
    run() {
      // The id is created up front because the chat message and the transaction must carry the
      // same one. Group bills and payments without a `dayInterval` get no id, so no message is
      // stored for them.
      const messageId = regularPayment.dayInterval && !isGroup ? createId() : undefined
      if (messageId) {
        const texts = [formatMessage(description, amount, getMainCurrency(profile))]
        const payload = [{ payloadType: 'TEXT', texts }]
        storeAppMessage(actor, { _id: messageId, payload }, { accountProfileId: profile._id })
      }
      createTransaction(
        actor,
        {
          accountProfileId: profile._id,
          description,
          amount,
          type: isGroup ? 'GROUP_EXPENSE' : regularPayment.type,
          category: regularPayment.category,
          currency: regularPayment.currency,
          tags: [...(regularPayment.tags ?? [])],
          splitFor: isGroup
            ? members.map(({ _id }) => ({ memberId: _id, amount: amount / members.length }))
            : [],
        },
        messageId,
      )
    },
  }
}

/** Creates the events for the money that members of the group send each other every month. */
function createTransferEvents(people: People, group: Profile, now: number): SampleEvent[] {
  return GROUP_TRANSFERS.flatMap(({ from, to, dayOfMonth, amount, text }) => {
    // Wraps the transfer as a payment with one payer and one purchase, so that `schedulePayments`
    // can find its dates. Hour 20 gives 20:20, since the minutes are 20 * 7 % 60. A `dayOfMonth`
    // of 31 skips the shorter months. Without `as const`, the lists would lose their fixed lengths
    // in the type.
    const regularPayment = {
      payers: [from],
      purchases: [[text, amount]],
      daysOfMonth: [dayOfMonth],
      hour: 20,
    } as const
    return schedulePayments(now, [regularPayment]).map(({ time }) => ({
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

/** Creates a pin that opens the history with a filter. The app stores such pins in the same format. */
function pinHistory(
  account: Account,
  profile: Profile,
  title: string,
  codes: Record<string, string[]>,
) {
  const defaultCodes = {
    'show-deleted-transactions': ['false'],
    'show-no-longer-involved': ['false'],
  }
  // The caller's codes come last and so override the defaults. The pin then gets one filter for
  // each entry of `FILTER_TRANSACTION`, with an empty list where no code is given; a key that is
  // not in that list is dropped.
  const allCodes: Record<string, string[]> = { ...defaultCodes, ...codes }
  pinOperations.createPinpage(
    {
      pinpage: {
        accountProfileId: profile._id,
        title,
        iconName: 'report',
        color: 'ACCENT5',
        screen: { name: 'TRANSACTION_HISTORY', path: '/transaction-history-pin', params: '{}' },
        filters: FILTER_TRANSACTION.map(({ key }) => ({ type: key, codes: allCodes[key] ?? [] })),
        sort: { type: SORT_BY.date, orderBy: ORDER_BY.newToOld, groupBy: GROUP_BY.date },
      },
    },
    account,
  )
}

/** Turns on the warning for the jar "play". */
function enableJarWarning(account: Account, profile: Profile, threshold: number): void {
  const { _id: accountProfileId } = profile
  const jars = jarOperations.budgetJarsByAcctProfile({ accountProfileId }, account)
  // All jars go back with the type, amount and percentage just read. The threshold is set on each
  // of them, but only "play" gets `isReminded`.
  const budgetJars = jars.map(({ _id, type, amount, incomeAutoSplitPercent }) => ({
    _id,
    type,
    amount,
    incomeAutoSplitPercent,
    lowBudgetThreshold: { amount: threshold, isReminded: type === 'play' },
  }))
  const currency = getMainCurrency(profile)
  jarOperations.updateBudgetJars({ accountProfileId, currency, budgetJars }, account)
}

/** Records a flight that almost empties the jar "play", which causes a warning. */
function bookFlight(actor: Account, { _id: accountProfileId }: Profile): void {
  // The balance is read when the event runs, not when it is created, so it includes the earlier
  // payments. Rounding down to whole millions leaves less than one million: 3,450,000 becomes a
  // flight for 3,000,000 and leaves 450,000, which is below the family's threshold of 2,000,000.
  const jars = jarOperations.budgetJarsByAcctProfile({ accountProfileId }, actor)
  const savings = jars.find(({ type }) => type === 'play')?.amount ?? 0
  createTransaction(actor, {
    accountProfileId,
    description: 'Vé máy bay đi Đà Nẵng',
    amount: Math.floor(savings / 1_000_000) * 1_000_000,
    category: 'play',
  })
}

/** Creates events of the last two days: an edit, a deletion, a jar warning, an invitation and new tutorials. */
function createRecentEvents(people: People, family: Profile, now: number): SampleEvent[] {
  const { an, binh, chi, dung } = people
  const buy = (actor: Account, description: string, amount: number) =>
    createTransaction(actor, { accountProfileId: family._id, description, amount })
  // The offsets are all shorter than the 48 hours of `UNREAD_PERIOD`. The order of the entries
  // here does not matter, because the caller sorts them.
  return [
    {
      time: now - 30 * HOUR,
      run: () => ALL_TUTORIALS.filter(({ type }) => type === 'Common').forEach(announceTutorial),
    },
    {
      time: now - 26 * HOUR,
      run() {
        // One member buys and another one edits, so the history shows a change by someone other
        // than the creator. Both steps share one event because the edit needs the new id.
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
      run: () => bookFlight(chi, family),
    },
    {
      time: now - 5 * HOUR,
      run() {
        const input = { name: 'Football on Friday', profileType: 'GROUP', language: 'en' }
        const football = createProfile(dung, {
          ...input,
          currencies: createCurrencies('VND'),
        })
        // Unlike in `addMembers`, nobody answers, so this invitation stays open.
        inviteMember(dung, football._id, an.address)
      },
    },
  ]
}

/** Messages that are older than this are marked as read. */
const UNREAD_PERIOD = 2 * DAY

function createSampleData(people: People, now: number): void {
  const { an, binh, chi, dung } = people
  // The oldest scheduled day is `SAMPLE_DAYS - 1` = 149 days ago. Creating the profiles 150 days
  // ago keeps them older than the payments recorded in them.
  const [own, family, group] = runWithSimulatedTime(now - SAMPLE_DAYS * DAY, () => {
    const create = (name: string, profileType: string, currency: string) =>
      createProfile(an, {
        name,
        profileType,
        language: 'en',
        currencies: createCurrencies(currency),
      })
    return [
      create('My money', 'PERSONAL_PREMIUM', 'USD'),
      create('Home', 'FAMILY', 'VND'),
      create('Weekend friends', 'GROUP', 'VND'),
    ] as const
  })
  // This has to run before the events: `binh`, `chi` and `dung` act in the shared profiles, and
  // the flight needs the family's threshold to be in place. The thresholds are in the main
  // currency of each profile, so 100 means dollars and 2,000,000 means VND.
  runWithSimulatedTime(now - (SAMPLE_DAYS - 1) * DAY, () => {
    addMembers(family, an, [binh, chi])
    addMembers(group, an, [binh, chi, dung])
    enableJarWarning(an, own, 100)
    enableJarWarning(an, family, 2_000_000)
    pinHistory(an, own, 'Food this month', {
      'date-range': ['this-month'],
      tags: ['food & beverage'],
    })
    pinHistory(an, family, 'School', { 'date-range': ['this-year'], expense: ['education'] })
    accounts.put({ ...an, latestActiveAccountProfileId: own._id })
  })

  const events = [
    ...schedulePayments(now, PERSONAL_PAYMENTS).map((payment) =>
      createPaymentEvent(people, own, payment),
    ),
    ...schedulePayments(now, FAMILY_PAYMENTS).map((payment) =>
      createPaymentEvent(people, family, payment),
    ),
    ...schedulePayments(now, GROUP_BILLS).map((payment) =>
      createPaymentEvent(people, group, payment),
    ),
    ...createTransferEvents(people, group, now),
    ...createRecentEvents(people, family, now),
  ]
  // The schedules are grouped by payment, not by date, so the joined list is out of order. Running
  // it unsorted would let the flight see a jar balance that lacks earlier payments. Events with
  // equal times keep their order in the list.
  events.sort((one, other) => one.time - other.time)
  for (const { time, run } of events) runWithSimulatedTime(time, run)

  // Covers the chat records of all users. It has to follow the loop, since the records do not
  // exist before.
  const unread = chatRecords.find({ isUserRead: false })
  markRecordsAsRead(unread.filter((record) => record.createdAt < now - UNREAD_PERIOD))
}

/**
 * Fills an empty database with sample data. Uses the same functions as real requests, so that the data is consistent.
 */
export async function seedSampleData(): Promise<void> {
  // Hashing is asynchronous, while the work inside the transaction is synchronous, so the hash is
  // prepared first. All four accounts share it.
  const passwordHash = await hashPassword(hashSecret(SAMPLE_PASSWORD))
  // One transaction spans the accounts and all events. The server only seeds while there are no
  // accounts, so a half-filled database would not be completed at the next start.
  runInTransaction(() => createSampleData(createAccounts(passwordHash), Date.now()))
  console.log(`Created sample data. Sign in as ${SAMPLE_USERS.an.address} with ${SAMPLE_PASSWORD}`)
}

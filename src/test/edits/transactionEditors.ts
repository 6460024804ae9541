/*
 * Opens random forms for the household's four transactions and reads the transactions back as the
 * app shows them. A transaction is requested and turned into a draft, which `CHANGE` alters and
 * `DESCRIBE` reduces to the fields of the open form. Both tables are indexed by the kind of form,
 * and `KINDS` lists the forms that each transaction has. Reading merges the fields of all these
 * forms, so a field that several forms show must be described in the same way by each.
 */
import type { EditTransactionType } from '@/core/navigation/routeParams'
import type { Transaction } from '@/core/types/transaction'
import type { TransactionDraft } from '@/feature/TransactionCRUD/transactionDraft'
import { createEditor, type Fields, pickRandom, type Scene } from './Editor'

export type TransactionName = keyof Scene['household']['transactions']

const TAGS = ['food', 'trip', 'work']
const JARS = ['necessities', 'play', 'give']
const DAY = 86_400_000

/**
 * The fields are compared as JSON, where the order of the keys counts. Without sorting, the same
 * shares listed as play, give and as give, play would look different.
 */
const sortByName = (fields: Fields) =>
  Object.fromEntries(Object.entries(fields).sort(([one], [other]) => (one < other ? -1 : 1)))

/**
 * Lists all members of the household, as the form does. Somebody without a share is not selected
 * and has the amount "0".
 */
const toMembers = (household: Scene['household'], userId: string, shares: Fields) =>
  household.memberIds.map((id) => ({
    userId: id,
    isYou: id === userId,
    isDeactivate: false,
    isSelected: id in shares,
    isEdit: false,
    amount: String(shares[id] ?? 0),
  }))

const toDraft = ({ household, userId }: Scene, transaction: Transaction): TransactionDraft => ({
  type: transaction.type,
  value: String(transaction.amount),
  currency: transaction.currency,
  note: transaction.description,
  createdAt: transaction.date,
  category: transaction.category,
  tags: transaction.tags,
  budgets: transaction.budgets ?? [],
  members: toMembers(
    household,
    userId,
    Object.fromEntries(transaction.splitFor?.map((one) => [one.memberId, one.amount]) ?? []),
  ),
  memberSendTo: transaction.recipient && { userId: transaction.recipient.memberId },
})

/** Returns the shares of the members or of the jars. */
const getShares = ({ type, budgets, members }: TransactionDraft): Fields =>
  sortByName(
    type === 'INCOME'
      ? Object.fromEntries(budgets.flatMap((one) => (one.amount ? [[one.type, one.amount]] : [])))
      : Object.fromEntries(
          members.flatMap((one) => (one.isSelected ? [[one.userId, Number(one.amount)]] : [])),
        ),
  )

/**
 * Amount and currency form one field, so the latest edit of either sets both. The date becomes a
 * number, so that different notations of the same moment are equal.
 */
const describeInfo = ({ value, currency, note, createdAt }: TransactionDraft): Fields => ({
  money: [Number(value), currency],
  note,
  date: new Date(createdAt as string).getTime(),
})

/** The form for the shares shows the amount, too. */
const describeSplit = (draft: TransactionDraft) => ({
  money: describeInfo(draft).money,
  shares: getShares(draft),
})

const DESCRIBE: Record<EditTransactionType, (draft: TransactionDraft) => Fields> = {
  info: describeInfo,
  category: ({ type, category }) => ({ category: [type, category] }),
  // Each tag is a field of its own. If one device adds "trip" while another removes "food", both
  // edits must survive.
  tags: ({ tags }) => Object.fromEntries(TAGS.map((tag) => [`tag ${tag}`, tags.includes(tag)])),
  'split-bill': describeSplit,
  'jar-budgeting': describeSplit,
  'send-money': (draft) => ({ ...describeInfo(draft), recipient: draft.memberSendTo?.userId }),
}

const KINDS: Record<TransactionName, EditTransactionType[]> = {
  expense: ['info', 'category', 'tags'],
  income: ['info', 'tags', 'jar-budgeting'],
  bill: ['info', 'tags', 'split-bill'],
  transfer: ['send-money', 'tags'],
}

/** Splits an amount between some of the names. */
function divide(random: Scene['random'], names: readonly string[], total: number): Fields {
  // The first name always takes part, so that somebody is left to receive the rest. Each other
  // name has an even chance.
  const [first, ...others] = names.filter((_, index) => index === 0 || random(2))
  const parts = others.map((name) => [name, 1 + random(20)] as const)
  // The first name gets what remains, so the shares add up to the total: 130 with parts of 5 and
  // 12 leaves 113. Three names give away at most 40, so even the initial amount of 90 leaves at
  // least 50.
  const rest = parts.reduce((left, [, part]) => left - part, total)
  return Object.fromEntries([[first, rest], ...parts])
}

function split({ random, household, userId }: Scene, draft: TransactionDraft): TransactionDraft {
  const total = Number(draft.value)
  // Runs for bills too, where the result is not used. It still draws random numbers, so moving it
  // into the branch for income would change what a given seed replays.
  const budgets = Object.entries(divide(random, JARS, total)).map(([type, amount]) => ({
    type,
    amount: Number(amount),
  }))
  return draft.type === 'INCOME'
    ? { ...draft, budgets }
    : {
        ...draft,
        members: toMembers(household, userId, divide(random, household.memberIds, total)),
      }
}

type Change = (scene: Scene, draft: TransactionDraft) => TransactionDraft

const changeInfo: Change = (scene, draft) => {
  const { random, getNextNumber } = scene
  const number = getNextNumber()
  // The choices are functions, so only the chosen one runs and draws further random numbers. A new
  // amount goes through `split`, because the old shares would no longer add up to it: the number 7
  // makes the amount 107 and divides 107 anew.
  return pickRandom(random, [
    () => ({ ...draft, note: `note ${number}` }),
    () => ({ ...draft, createdAt: Date.now() - (number + 1) * DAY }),
    () => ({ ...draft, currency: pickRandom(random, ['USD', 'VND', 'EUR']) }),
    () => split(scene, { ...draft, value: String(100 + number) }),
    () => split(scene, { ...draft, value: String(100 + number), note: `note ${number}` }),
  ])()
}

const CHANGE: Record<EditTransactionType, Change> = {
  info: changeInfo,
  category({ random }, draft) {
    // Type and category change together, since a category belongs to one type. The expense can
    // thus turn into income and back.
    const [type, category] = pickRandom(random, [
      ['EXPENSE', 'play'],
      ['EXPENSE', 'give'],
      ['EXPENSE', 'necessities'],
      ['INCOME', 'passive-income'],
    ] as const)
    return { ...draft, type, category }
  },
  tags({ random }, draft) {
    // Switches one tag on or off. Tags outside the list are kept but never compared.
    const tag = pickRandom(random, TAGS)
    const others = draft.tags.filter((one) => one !== tag)
    return { ...draft, tags: draft.tags.includes(tag) ? others : [...others, tag] }
  },
  'split-bill': split,
  'jar-budgeting': split,
  'send-money'(scene, draft) {
    // Two of three changes concern the amount, note, date or currency, the rest the recipient.
    if (scene.random(3)) return changeInfo(scene, draft)
    // Leaves out the first member, An, who recorded the transfer and cannot be its recipient here.
    const [, ...others] = scene.household.memberIds
    return { ...draft, memberSendTo: { userId: pickRandom(scene.random, others) } }
  },
}

const request = ({ app, household }: Scene, name: TransactionName) =>
  app.requestTransaction({
    id: household.transactions[name],
    isGroup: name === 'bill' || name === 'transfer',
  })

/** Returns all fields of a transaction as the app shows them. */
export async function readTransaction(scene: Scene, name: TransactionName): Promise<Fields> {
  const transaction = await request(scene, name)
  if (!transaction || transaction.isDeleted) return { isDeleted: true }
  const draft = toDraft(scene, transaction)
  // All forms describe the same draft, so fields that occur twice, such as the money of the bill,
  // have equal values.
  return Object.assign({}, ...KINDS[name].map((kind) => DESCRIBE[kind](draft)))
}

/** Opens one of the forms that edit a part of a transaction. */
export async function openTransaction(scene: Scene, name: TransactionName) {
  const { app, household, userId, random } = scene
  const transaction = await request(scene, name)
  if (!transaction || transaction.isDeleted) return undefined
  const id = household.transactions[name]
  const isInGroup = name === 'bill' || name === 'transfer'
  // Only the user who recorded a transaction of a group may edit more than its tags.
  const isOwn = !isInGroup || userId === household.an.id
  // Binh's devices get only the form for tags when they open a transaction of the group.
  const kind = isOwn ? pickRandom(random, KINDS[name]) : 'tags'
  const params = { editTransactionType: kind, transactionParams: transaction }
  return createEditor({
    record: name,
    loaded: toDraft(scene, transaction),
    describe: DESCRIBE[kind],
    change: (draft) => CHANGE[kind](scene, draft),
    // The edits that are still pending count too, because a draft equal to the loaded transaction
    // may have to replace one of them.
    canSave: (draft) =>
      app.hasChangesToSave(draft, params, app.getPendingFields(`transaction/${id}`)),
    save(draft) {
      // Builds the edit from the draft and from `params`, which hold the transaction as it was
      // loaded. They must stay unchanged while the user edits, or the differences would be lost.
      const edit = app.toTransactionEdit(
        draft,
        isInGroup ? household.group : household.family,
        params,
      )
      return app.updateServerTransaction({ id, ...edit, isFromChat: false })
    },
    // The app loads a new proposal for the jars each time, so it cannot tell what has changed.
    alwaysSent: kind === 'jar-budgeting' ? ['shares'] : [],
    describeShares: name === 'income' || name === 'bill' ? getShares : undefined,
  })
}

import { clearItems, isOnlyTab, readItems, writeItems } from '@/core/platform/itemStore'
import type { ChatMessage } from '@/core/types/chat'
import { deepEqual } from '@/core/utils/deepEqual'
import type { RootState } from './rootReducer'
import {
  validateCardChoice,
  validateLegacyRequest,
  validateMessage,
  validateOutboxMessage,
  validatePayment,
  validatePendingCreation,
  validatePendingEdit,
} from './savedFieldValidators'
import type {
  CardChoice,
  LegacyRequest,
  OutboxMessage,
  PendingCreation,
  PendingEdit,
  SentPayment,
} from './slices/outbox'
import type { Validator } from './validators'

/** The slices with the chat messages and the pending requests. */
type Chat = Pick<RootState, 'caching' | 'outbox'>

type Item =
  | ChatMessage
  | OutboxMessage
  | SentPayment
  | LegacyRequest
  | PendingEdit
  | PendingCreation
  | CardChoice

/** The items of each saved list, newest first. The key is the name of the list. */
type Lists = Map<string, Item[]>

interface SavedItem {
  item: Item
  /** The position of the item in its list. Newer items have higher numbers. */
  place: number
}

type SavedLists = Map<string, SavedItem[]>

const MAIN = 'main/'
const THREAD = 'thread/'
const GLOBAL = 'global'
const OUTBOX = 'outbox'
const UNANSWERED = 'unanswered'
const PAYMENTS = 'payments'
const CHANGES = 'changes'
const EDITS = 'edits'
const CREATIONS = 'creations'
const CHOICES = 'choices'

/** Validators for the lists of pending requests. All other lists contain chat messages. */
const ITEM_VALIDATORS: Partial<Record<string, Validator>> = {
  [OUTBOX]: validateOutboxMessage,
  [UNANSWERED]: validateOutboxMessage,
  [PAYMENTS]: validatePayment,
  [CHANGES]: validateLegacyRequest,
  [EDITS]: validatePendingEdit,
  [CREATIONS]: validatePendingCreation,
  [CHOICES]: validateCardChoice,
}

/** These lists are kept when the user signs out, because they contain pending requests. */
const PERMANENT_LISTS = Object.keys(ITEM_VALIDATORS)

/** Whether any saved list contains chat messages. They must be deleted when the user signs out. */
export const hasChatMessages = (lists: ReadonlyMap<string, unknown>) =>
  [...lists.keys()].some((list) => !PERMANENT_LISTS.includes(list))

const getId = (item: Item) => ('message' in item ? item.message._id : item._id)

const toReversed = <Value>(items: readonly Value[] = []) => [...items].reverse()

function toLists({ caching, outbox }: Chat): Lists {
  const { messages, threadMessages, globalMessages } = caching
  const lists: Lists = new Map()
  for (const entry of messages) lists.set(MAIN + entry.accountProfileId, entry.messages)
  for (const entry of threadMessages) lists.set(THREAD + entry.messageId, entry.messages)
  if (globalMessages.length) lists.set(GLOBAL, globalMessages)
  lists.set(OUTBOX, toReversed(outbox.messages))
  lists.set(UNANSWERED, toReversed(outbox.unanswered))
  lists.set(PAYMENTS, toReversed(outbox.payments))
  lists.set(CHANGES, toReversed(outbox.changes))
  lists.set(EDITS, toReversed(outbox.edits))
  lists.set(CREATIONS, toReversed(outbox.creations))
  lists.set(CHOICES, toReversed(outbox.choices))
  return lists
}

function toChat(lists: Lists): Chat {
  const getOutboxMessages = (list: string) => toReversed(lists.get(list)) as OutboxMessage[]
  const chat: Chat = {
    caching: { messages: [], threadMessages: [], globalMessages: [] },
    outbox: {
      messages: getOutboxMessages(OUTBOX),
      unanswered: getOutboxMessages(UNANSWERED),
      payments: toReversed(lists.get(PAYMENTS)) as SentPayment[],
      changes: toReversed(lists.get(CHANGES)) as LegacyRequest[],
      edits: toReversed(lists.get(EDITS)) as PendingEdit[],
      creations: toReversed(lists.get(CREATIONS)) as PendingCreation[],
      choices: toReversed(lists.get(CHOICES)) as CardChoice[],
    },
  }
  for (const [list, items] of lists) {
    const messages = items as ChatMessage[]
    if (list.startsWith(MAIN)) {
      chat.caching.messages.push({ accountProfileId: list.slice(MAIN.length), messages })
    } else if (list.startsWith(THREAD)) {
      chat.caching.threadMessages.push({ messageId: list.slice(THREAD.length), messages })
    } else if (list === GLOBAL) {
      chat.caching.globalMessages = messages
    }
  }
  return chat
}

/**
 * Saves the chat on the device. Each message is a separate entry, so that adding a message does not rewrite thousands
 * of others. Browser tabs share the entries. Each tab writes only its own changes, so it does not overwrite messages
 * from other tabs.
 */
export class SavedChat {
  /** The lists as they were when this tab last read or wrote them. */
  private lists: Lists = new Map()
  private readonly saved = new Map<string, Map<string, SavedItem>>()
  private hasRead = false

  /** Reads the saved lists. Pass the result to `restore` to get the chat state. */
  async read(report: (error: unknown) => void): Promise<SavedLists> {
    const found: SavedLists = new Map()
    // After a restart, requests that were pending when the app closed have failed, unless another tab is still
    // sending them.
    const isInterrupted = !this.hasRead && (await isOnlyTab())
    for (const text of await readItems()) {
      try {
        const [list, place, value] = JSON.parse(text)
        const entry = { item: this.toItem(list, value, isInterrupted), place }
        const others = found.get(list)
        if (others) others.push(entry)
        else found.set(list, [entry])
      } catch (error) {
        // Skip a damaged message and keep the others.
        report(error)
      }
    }
    return found
  }

  /**
   * Converts saved lists to the chat state. Reuses the arrays of unchanged lists, so that components do not render
   * again.
   */
  restore(found: SavedLists): Chat {
    const previousLists = this.lists
    this.hasRead = true
    this.lists = new Map()
    this.saved.clear()
    for (const [list, entries] of found) {
      entries.sort((one, other) => other.place - one.place)
      this.saved.set(list, new Map(entries.map((entry) => [getId(entry.item), entry])))
      const items = entries.map(({ item }) => item)
      const before = previousLists.get(list)
      this.lists.set(list, before && deepEqual(before, items) ? before : items)
    }
    return toChat(this.lists)
  }

  async write(chat: Chat): Promise<void> {
    const lists = toLists(chat)
    // A list disappears only when the user signs out. Then all chat messages must be deleted.
    if ([...this.lists.keys()].some((list) => !lists.has(list))) await this.deleteMessages()

    const changes = new Map<string, string | null>()
    const changed = [...lists]
      .filter(([list, items]) => items !== this.lists.get(list))
      .map(([list, items]) => [list, this.compare(list, items, changes)] as const)
    if (changes.size) await writeItems(changes)
    for (const [list, entries] of changed) this.saved.set(list, entries)
    this.lists = lists
  }

  /** Deletes all chat messages, including those that other tabs have saved. */
  async deleteMessages() {
    await clearItems(PERMANENT_LISTS)
    for (const lists of [this.lists, this.saved]) {
      for (const list of lists.keys()) if (!PERMANENT_LISTS.includes(list)) lists.delete(list)
    }
  }

  private toItem(list: string, value: unknown, isInterrupted: boolean): Item {
    const item = (ITEM_VALIDATORS[list] ?? validateMessage)(value) as Item
    const savedItem = this.saved.get(list)?.get(getId(item))?.item
    if (savedItem && deepEqual(savedItem, item)) return savedItem
    return 'isSending' in item && isInterrupted ? { ...item, isSending: false } : item
  }

  /** Compares a list with its saved version and adds the differences to `changes`. Returns the new saved version. */
  private compare(list: string, items: readonly Item[], changes: Map<string, string | null>) {
    const before = this.saved.get(list)
    const after = new Map<string, SavedItem>()
    let place = 0
    for (const item of toReversed(items)) {
      const id = getId(item)
      const savedItem = before?.get(id)
      place =
        savedItem && savedItem.place > place ? savedItem.place : Math.max(place + 1, Date.now())
      after.set(id, { item, place })
      if (savedItem?.item === item && savedItem.place === place) continue
      changes.set(`${list} ${id}`, JSON.stringify([list, place, item]))
    }
    for (const id of before?.keys() ?? []) {
      if (!after.has(id)) changes.set(`${list} ${id}`, null)
    }
    return after
  }
}

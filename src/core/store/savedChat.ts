import { isOnlyTab, readItems, removeItems, writeItems } from '@/core/platform/itemStore'
import type { ChatMessage } from '@/core/types/chat'
import { deepEqual } from '@/core/utils/deepEqual'
import type { Kind } from './kinds'
import type { RootState } from './rootReducer'
import {
  cardChoice,
  outgoingMessage,
  pendingCreation,
  pendingEdit,
  savedMessage,
  sentChange,
  sentPayment,
} from './savedKinds'
import type {
  CardChoice,
  OutgoingMessage,
  PendingCreation,
  PendingEdit,
  SentChange,
  SentPayment,
} from './slices/outbox'

/** What is said, and what of it has yet to arrive or to be acted on. */
type Chat = Pick<RootState, 'caching' | 'outbox'>

type Item =
  | ChatMessage
  | OutgoingMessage
  | SentPayment
  | SentChange
  | PendingEdit
  | PendingCreation
  | CardChoice

/** By name, the newest item first. */
type Lists = Map<string, Item[]>

interface Saved {
  item: Item
  /** The newer an item of its list, the higher. */
  place: number
}

type Found = Map<string, Saved[]>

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

/** What the items of a list are; all others hold messages. */
const KINDS: Partial<Record<string, Kind>> = {
  [OUTBOX]: outgoingMessage,
  [UNANSWERED]: outgoingMessage,
  [PAYMENTS]: sentPayment,
  [CHANGES]: sentChange,
  [EDITS]: pendingEdit,
  [CREATIONS]: pendingCreation,
  [CHOICES]: cardChoice,
}

/** What outlives the session: it waits for the next one of whoever has said it. */
const LASTING = Object.keys(KINDS)

/** Whether something belongs to a session only. */
export const hasChat = (found: ReadonlyMap<string, unknown>) =>
  [...found.keys()].some((list) => !LASTING.includes(list))

const idOf = (item: Item) => ('message' in item ? item.message._id : item._id)

const reversed = <Value>(items: readonly Value[] = []) => [...items].reverse()

function toLists({ caching, outbox }: Chat): Lists {
  const { messages, threadMessages, globalMessages } = caching
  const lists: Lists = new Map()
  for (const entry of messages) lists.set(MAIN + entry.accountProfileId, entry.messages)
  for (const entry of threadMessages) lists.set(THREAD + entry.messageId, entry.messages)
  if (globalMessages.length) lists.set(GLOBAL, globalMessages)
  lists.set(OUTBOX, reversed(outbox.messages))
  lists.set(UNANSWERED, reversed(outbox.unanswered))
  lists.set(PAYMENTS, reversed(outbox.payments))
  lists.set(CHANGES, reversed(outbox.changes))
  lists.set(EDITS, reversed(outbox.edits))
  lists.set(CREATIONS, reversed(outbox.creations))
  lists.set(CHOICES, reversed(outbox.choices))
  return lists
}

function toChat(lists: Lists): Chat {
  const outgoing = (list: string) => reversed(lists.get(list)) as OutgoingMessage[]
  const chat: Chat = {
    caching: { messages: [], threadMessages: [], globalMessages: [] },
    outbox: {
      messages: outgoing(OUTBOX),
      unanswered: outgoing(UNANSWERED),
      payments: reversed(lists.get(PAYMENTS)) as SentPayment[],
      changes: reversed(lists.get(CHANGES)) as SentChange[],
      edits: reversed(lists.get(EDITS)) as PendingEdit[],
      creations: reversed(lists.get(CREATIONS)) as PendingCreation[],
      choices: reversed(lists.get(CHOICES)) as CardChoice[],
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
 * Keeps the chat on the device, each message by itself: it has thousands and grows by one or two at a time.
 * The tabs of a browser share it. Each writes only what it has changed, so that what is said in one stays
 * whatever the others do.
 */
export class SavedChat {
  /** As this tab has read or written them last. */
  private lists: Lists = new Map()
  private readonly saved = new Map<string, Map<string, Saved>>()
  private hasRead = false

  /** Finds what is there now. Until it is taken over, this tab knows nothing of it. */
  async read(report: (error: unknown) => void): Promise<Found> {
    const found: Found = new Map()
    // Whatever was on its way when the app ended is not any more.
    const isLeft = !this.hasRead && (await isOnlyTab())
    for (const text of await readItems()) {
      try {
        const [list, place, value] = JSON.parse(text)
        const entry = { item: this.toItem(list, value, isLeft), place }
        const others = found.get(list)
        if (others) others.push(entry)
        else found.set(list, [entry])
      } catch (error) {
        // One that is damaged costs no other.
        report(error)
      }
    }
    return found
  }

  /** What this tab knows already comes back as the same objects. */
  take(found: Found): Chat {
    const known = this.lists
    this.hasRead = true
    this.lists = new Map()
    this.saved.clear()
    for (const [list, entries] of found) {
      entries.sort((one, other) => other.place - one.place)
      this.saved.set(list, new Map(entries.map((entry) => [idOf(entry.item), entry])))
      const items = entries.map(({ item }) => item)
      const before = known.get(list)
      this.lists.set(list, before && deepEqual(before, items) ? before : items)
    }
    return toChat(this.lists)
  }

  async write(chat: Chat): Promise<void> {
    const lists = toLists(chat)
    // Lists come and grow. They only ever go all together, with the session.
    if ([...this.lists.keys()].some((list) => !lists.has(list))) await this.forget()

    const changes = new Map<string, string | null>()
    const changed = [...lists]
      .filter(([list, items]) => items !== this.lists.get(list))
      .map(([list, items]) => [list, this.compare(list, items, changes)] as const)
    if (changes.size) await writeItems(changes)
    for (const [list, entries] of changed) this.saved.set(list, entries)
    this.lists = lists
  }

  /** Also what other tabs have said in the session since. */
  async forget() {
    await removeItems(LASTING)
    for (const known of [this.lists, this.saved]) {
      for (const list of known.keys()) if (!LASTING.includes(list)) known.delete(list)
    }
  }

  private toItem(list: string, value: unknown, isLeft: boolean): Item {
    const item = (KINDS[list] ?? savedMessage)(value) as Item
    const known = this.saved.get(list)?.get(idOf(item))?.item
    if (known && deepEqual(known, item)) return known
    return 'isSending' in item && isLeft ? { ...item, isSending: false } : item
  }

  /** Notes how the saved list differs from the present one, which it answers in the saved form. */
  private compare(list: string, items: readonly Item[], changes: Map<string, string | null>) {
    const before = this.saved.get(list)
    const after = new Map<string, Saved>()
    let place = 0
    for (const item of reversed(items)) {
      const id = idOf(item)
      const known = before?.get(id)
      place = known && known.place > place ? known.place : Math.max(place + 1, Date.now())
      after.set(id, { item, place })
      if (known?.item === item && known.place === place) continue
      changes.set(`${list} ${id}`, JSON.stringify([list, place, item]))
    }
    for (const id of before?.keys() ?? []) {
      if (!after.has(id)) changes.set(`${list} ${id}`, null)
    }
    return after
  }
}

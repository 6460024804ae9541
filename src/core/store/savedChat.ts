import { getItem, removeItem, setItem } from '@/core/platform/keyValueStore'
import type { ChatMessage } from '@/core/types/chat'
import { savedMessage } from './savedKinds'
import type { CachingState } from './slices/caching'

/** A message and the list that holds it. Older messages of a list lie before newer ones. */
type Row = readonly [list: string, message: ChatMessage]

const ENTRY = 'root/caching'
const PAGE_LENGTH = 50
const NOTHING: CachingState = { messages: [], threadMessages: [], globalMessages: [] }

const pageEntry = (page: number) => `${ENTRY}/${page}`

const MAIN = 'main/'
const THREAD = 'thread/'
const GLOBAL = 'global'

/** The lists that have changed since, by name. */
function changedLists(state: CachingState, seen: CachingState): Map<string, ChatMessage[]> {
  const lists = new Map<string, ChatMessage[]>()
  state.messages.forEach((entry, index) => {
    if (entry !== seen.messages[index]) lists.set(MAIN + entry.accountProfileId, entry.messages)
  })
  state.threadMessages.forEach((entry, index) => {
    if (entry !== seen.threadMessages[index]) lists.set(THREAD + entry.messageId, entry.messages)
  })
  if (state.globalMessages !== seen.globalMessages) lists.set(GLOBAL, state.globalMessages)
  return lists
}

/** Lists come and grow. They only ever go all together, with the session. */
const isForgotten = ({ messages, threadMessages }: CachingState, seen: CachingState) =>
  seen.messages.some((entry, i) => entry.accountProfileId !== messages[i]?.accountProfileId) ||
  seen.threadMessages.some((entry, i) => entry.messageId !== threadMessages[i]?.messageId)

/** The list under a name, which begins empty. */
function entryOf<Item>(lists: Map<string, Item[]>, name: string): Item[] {
  const list = lists.get(name) ?? []
  lists.set(name, list)
  return list
}

function toState(lists: Map<string, ChatMessage[]>): CachingState {
  const state: CachingState = { messages: [], threadMessages: [], globalMessages: [] }
  for (const [name, messages] of lists) {
    if (name.startsWith(MAIN)) {
      state.messages.push({ accountProfileId: name.slice(MAIN.length), messages })
    } else if (name.startsWith(THREAD)) {
      state.threadMessages.push({ messageId: name.slice(THREAD.length), messages })
    } else {
      state.globalMessages = messages
    }
  }
  return state
}

function readRow(saved: unknown): Row | undefined {
  try {
    const [list, message] = saved as Row
    return [String(list), savedMessage(message) as ChatMessage]
  } catch {
    return undefined
  }
}

/** All places of a page; one that cannot be read costs no more than its own messages. */
async function readPage(page: number, report: (error: unknown) => void) {
  let rows: (Row | undefined)[] = []
  try {
    const saved: unknown[] = JSON.parse((await getItem(pageEntry(page))) ?? '[]')
    rows = saved.map(readRow)
  } catch (error) {
    report(error)
  }
  return Array.from({ length: PAGE_LENGTH }, (_, index) => rows[index])
}

/**
 * Keeps the cached chat on the device. It has thousands of messages and grows by one or two at a time:
 * they lie in pages in the order in which they came, and only the pages that have changed are written.
 */
export class SavedChat {
  private rows: (Row | undefined)[] = []
  /** Where the messages of each list lie, the oldest first. */
  private places = new Map<string, number[]>()
  private readonly unsavedPages = new Set<number>()
  private savedPages = 0
  private seen = NOTHING
  private isSaved = true

  /** It never fails. */
  async read(report: (error: unknown) => void): Promise<CachingState> {
    this.savedPages = Number(await getItem(ENTRY).catch(report)) || 0
    const pages = Array.from({ length: this.savedPages }, (_, page) => readPage(page, report))
    this.rows = (await Promise.all(pages)).flat()

    const lists = new Map<string, ChatMessage[]>()
    this.rows.forEach((row, place) => {
      if (!row) return
      const [list, message] = row
      entryOf(this.places, list).push(place)
      entryOf(lists, list).push(message)
    })
    for (const messages of lists.values()) messages.reverse()
    this.seen = toState(lists)
    return this.seen
  }

  async write(state: CachingState): Promise<void> {
    if (state === this.seen && this.isSaved) return
    this.isSaved = false
    if (isForgotten(state, this.seen)) this.startAnew()
    for (const [list, messages] of changedLists(state, this.seen)) this.put(list, messages)
    this.seen = state
    await this.savePages()
    this.isSaved = true
  }

  private startAnew() {
    this.rows = []
    this.places.clear()
    this.unsavedPages.clear()
    this.seen = NOTHING
  }

  /** A list that gets shorter keeps its places for later messages. */
  private put(list: string, messages: readonly ChatMessage[]) {
    const places = entryOf(this.places, list)
    for (let older = 0; older < Math.max(places.length, messages.length); older++) {
      const message = messages[messages.length - 1 - older]
      const place = places[older] ?? this.rows.length
      if (this.rows[place]?.[1] === message) continue
      places[older] = place
      this.rows[place] = message && [list, message]
      this.unsavedPages.add(Math.floor(place / PAGE_LENGTH))
    }
  }

  private async savePages() {
    const count = Math.ceil(this.rows.length / PAGE_LENGTH)
    // Out of reach at once, should the app close before all of it has gone.
    if (count < this.savedPages) await removeItem(ENTRY)
    for (let page = count; page < this.savedPages; page++) await removeItem(pageEntry(page))

    await Promise.all([...this.unsavedPages].map((page) => this.savePage(page)))
    if (count !== this.savedPages) await setItem(ENTRY, String(count))
    this.savedPages = count
  }

  private async savePage(page: number) {
    const first = page * PAGE_LENGTH
    const rows = this.rows.slice(first, first + PAGE_LENGTH)
    this.unsavedPages.delete(page)
    try {
      await setItem(pageEntry(page), JSON.stringify(rows))
    } catch (error) {
      this.unsavedPages.add(page)
      throw error
    }
  }
}

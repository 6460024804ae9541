import type { Store } from '@reduxjs/toolkit'
import { listenAppState } from '@/core/platform/appState'
import { LoggerService } from '@/core/utils/logger'
import { takingTurns } from '@/core/utils/takingTurns'
import { findEarlierRequests } from './earlierRequests'
import type { Kind } from './kinds'
import { type RootState, restoreSlices } from './rootReducer'
import { hasChat, SavedChat } from './savedChat'
import { savedKinds } from './savedKinds'
import { credentials, type SavedPart, savedParts } from './savedParts'
import { takeOverRequests } from './slices/outbox'
import type { UserState } from './slices/user'
import { wholeSession } from './wholeSession'

interface Persistor {
  /** Settled once the store holds what the device had kept. It never fails. */
  restored: Promise<void>
  /** Writes what is still waiting, and answers when it is on the device. */
  flush: () => Promise<void>
  /** Brings in what was said in other tabs of the browser. */
  catchUp: () => Promise<void>
  /** Whether somebody has signed in or out in another tab since. Then this one writes nothing any more. */
  isSessionOver: () => Promise<boolean>
}

/** Changes that follow each other closely are written together. */
const WRITE_DELAY = 1000

/** Nobody reads it yet; a later form of the entries will need to know what it finds. */
const VERSION = 13

/** Names the kind of error only: its text may quote the entry. */
const report = (operation: string, entry: string, error: unknown) =>
  LoggerService({
    funcName: `persistStore.${operation}`,
    text: `${entry}: ${error instanceof Error ? error.name : 'failed'}`,
  })

/** The saved fields that hold what they should. */
function pickFields(part: SavedPart, saved: Record<string, unknown>) {
  const fields = Object.entries<Kind>(savedKinds[part.slice]).flatMap(([name, kind]) => {
    if (!Object.hasOwn(saved, name)) return []
    try {
      return [[name, kind(saved[name])]]
    } catch (error) {
      report(`restore.${name}`, part.entry, error)
      return []
    }
  })
  return Object.fromEntries(fields)
}

/** What cannot be read leaves its part, or its field, as a new installation has it. */
async function readPart(part: SavedPart): Promise<object> {
  try {
    const text = await part.storage.getItem(part.entry)
    return text === null ? {} : pickFields(part, JSON.parse(text).state)
  } catch (error) {
    report('restore', part.entry, error)
    return {}
  }
}

const reportChat = (operation: string) => (error: unknown) => report(operation, 'chat', error)

const readChat = async (chat: SavedChat) => chat.take(await chat.read(reportChat('restore')))

async function readSlices(initial: RootState, chat: SavedChat): Promise<Partial<RootState>> {
  const [said, ...saved] = await Promise.all([
    readChat(chat).catch(reportChat('restore')),
    ...savedParts.map(readPart),
  ])
  const slices: Partial<RootState> = { ...said }
  savedParts.forEach(({ slice }, index) => {
    Object.assign(slices, { [slice]: { ...(slices[slice] ?? initial[slice]), ...saved[index] } })
  })
  return { ...slices, user: wholeSession(slices.user ?? initial.user) }
}

/** Brings the saved slices back into the store and keeps them on the device from then on. */
export function persistStore(store: Store<RootState>): Persistor {
  const written = new Map<SavedPart, object>()
  const chat = new SavedChat()
  /** The device may finish two writes of the same entry in either order. */
  const inTurn = takingTurns()
  let timer: ReturnType<typeof setTimeout> | undefined
  let isOver = false

  async function writePart(part: SavedPart) {
    const state = part.select(store.getState())
    if (written.get(part) === state) return
    written.set(part, state)
    try {
      await part.storage.setItem(part.entry, JSON.stringify({ version: VERSION, state }))
    } catch (error) {
      written.delete(part)
      report('save', part.entry, error)
    }
  }

  async function writeAll() {
    if (isOver) return
    const writeChat = chat.write(store.getState()).catch(reportChat('save'))
    await Promise.all([...savedParts.map(writePart), writeChat])
  }

  async function restore() {
    store.dispatch(restoreSlices(await readSlices(store.getState(), chat)))
    for (const part of savedParts) written.set(part, part.select(store.getState()))
    let seen = credentials.select(store.getState())
    store.subscribe(() => {
      const present = credentials.select(store.getState())
      if (present === seen) {
        timer ??= setTimeout(flush, WRITE_DELAY)
        return
      }
      // Sealing them takes longer than a closing page gives.
      seen = present
      flush()
    })
    const earlier = findEarlierRequests(store.getState())
    if (earlier) store.dispatch(takeOverRequests(earlier))
    listenAppState((state) => {
      if (state !== 'active') flush()
    })
  }

  function flush() {
    clearTimeout(timer)
    timer = undefined
    return inTurn(writeAll)
  }

  /** What is said here meanwhile has to be written first: only then is it among what is read. */
  async function catchUp() {
    const before = store.getState()
    await chat.write(before)
    const found = await chat.read(reportChat('catchUp'))
    const { caching, outbox, user } = store.getState()
    if (!user.accessToken && hasChat(found)) {
      // Said in another tab while this one signed out. The next person is to find nothing of it.
      await chat.forget()
      return catchUp()
    }
    if (caching !== before.caching || outbox !== before.outbox) return catchUp()
    store.dispatch(restoreSlices(chat.take(found)))
  }

  return {
    restored: inTurn(restore),
    flush,
    catchUp: () => inTurn(catchUp).catch(reportChat('catchUp')),
    isSessionOver: () =>
      inTurn(async () => {
        const known: Partial<UserState> = written.get(credentials) ?? {}
        const saved: Partial<UserState> = await readPart(credentials)
        isOver ||= (saved.accessToken ?? null) !== (known.accessToken ?? null)
        return isOver
      }),
  }
}

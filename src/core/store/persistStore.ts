import type { Store } from '@reduxjs/toolkit'
import { subscribeToAppState } from '@/core/platform/appState'
import { createTaskQueue } from '@/core/utils/createTaskQueue'
import { LoggerService } from '@/core/utils/logger'
import { convertLegacyRequests } from './convertLegacyRequests'
import { repairSession } from './repairSession'
import { type RootState, restoreSlices } from './rootReducer'
import { hasChatMessages, SavedChat } from './savedChat'
import { savedFieldValidators } from './savedFieldValidators'
import { credentialsPart, type SavedPart, savedParts } from './savedParts'
import { replaceLegacyRequests } from './slices/outbox'
import type { UserState } from './slices/user'
import type { Validator } from './validators'

interface Persistor {
  /** Resolves when the saved state is in the store. Never rejects. */
  restored: Promise<void>
  /** Writes pending changes immediately. Resolves when they are saved. */
  flush: () => Promise<void>
  /** Loads messages that were sent in other browser tabs. */
  mergeOtherTabs: () => Promise<void>
  /** Whether the user has signed out, or another one has signed in, in another tab. This tab then stops saving. */
  isSessionOver: () => Promise<boolean>
}

/** The delay before saving, in milliseconds. Changes within this time are written together. */
const WRITE_DELAY = 1000

/** The version of the saved format. It is not read yet, but a future migration will need it. */
const VERSION = 13

/** Logs only the name of an error, because its message may contain user data. */
const logFailure = (operation: string, entry: string, error: unknown) =>
  LoggerService({
    funcName: `persistStore.${operation}`,
    text: `${entry}: ${error instanceof Error ? error.name : 'failed'}`,
  })

/** Returns the saved fields that have the right type. */
function validateFields(part: SavedPart, saved: Record<string, unknown>) {
  const fields = Object.entries<Validator>(savedFieldValidators[part.slice]).flatMap(
    ([name, validate]) => {
      if (!Object.hasOwn(saved, name)) return []
      try {
        return [[name, validate(saved[name])]]
      } catch (error) {
        logFailure(`restore.${name}`, part.entry, error)
        return []
      }
    },
  )
  return Object.fromEntries(fields)
}

/**
 * Reads a saved part of the store. Unreadable parts and fields are left out, so they keep their initial values.
 */
async function readPart(part: SavedPart): Promise<object> {
  try {
    const text = await part.storage.getItem(part.entry)
    return text === null ? {} : validateFields(part, JSON.parse(text).state)
  } catch (error) {
    logFailure('restore', part.entry, error)
    return {}
  }
}

const logChatFailure = (operation: string) => (error: unknown) =>
  logFailure(operation, 'chat', error)

const readChat = async (chat: SavedChat) => chat.restore(await chat.read(logChatFailure('restore')))

async function readSlices(initial: RootState, chat: SavedChat): Promise<Partial<RootState>> {
  const [savedChat, ...saved] = await Promise.all([
    readChat(chat).catch(logChatFailure('restore')),
    ...savedParts.map(readPart),
  ])
  const slices: Partial<RootState> = { ...savedChat }
  savedParts.forEach(({ slice }, index) => {
    Object.assign(slices, { [slice]: { ...(slices[slice] ?? initial[slice]), ...saved[index] } })
  })
  return { ...slices, user: repairSession(slices.user ?? initial.user) }
}

/** Restores the saved slices into the store, and saves them whenever they change. */
export function persistStore(store: Store<RootState>): Persistor {
  const savedStates = new Map<SavedPart, object>()
  const chat = new SavedChat()
  /** Two writes of the same entry could finish in the wrong order, so they run one after another. */
  const runInQueue = createTaskQueue()
  let timer: ReturnType<typeof setTimeout> | undefined
  let isSessionReplaced = false

  async function writePart(part: SavedPart) {
    const state = part.select(store.getState())
    if (savedStates.get(part) === state) return
    savedStates.set(part, state)
    try {
      await part.storage.setItem(part.entry, JSON.stringify({ version: VERSION, state }))
    } catch (error) {
      savedStates.delete(part)
      logFailure('save', part.entry, error)
    }
  }

  async function writeAll() {
    if (isSessionReplaced) return
    const writeChat = chat.write(store.getState()).catch(logChatFailure('save'))
    await Promise.all([...savedParts.map(writePart), writeChat])
  }

  async function restore() {
    store.dispatch(restoreSlices(await readSlices(store.getState(), chat)))
    for (const part of savedParts) savedStates.set(part, part.select(store.getState()))
    let lastCredentials = credentialsPart.select(store.getState())
    store.subscribe(() => {
      const currentCredentials = credentialsPart.select(store.getState())
      if (currentCredentials === lastCredentials) {
        timer ??= setTimeout(flush, WRITE_DELAY)
        return
      }
      // Save credentials immediately. Encrypting them takes too long to do while the page closes.
      lastCredentials = currentCredentials
      flush()
    })
    const earlier = convertLegacyRequests(store.getState())
    if (earlier) store.dispatch(replaceLegacyRequests(earlier))
    subscribeToAppState((state) => {
      if (state !== 'active') flush()
    })
  }

  function flush() {
    clearTimeout(timer)
    timer = undefined
    return runInQueue(writeAll)
  }

  /**
   * Loads messages from other tabs. Starts again if the chat changes in the meantime. Otherwise the new messages
   * would be overwritten.
   */
  async function mergeOtherTabs() {
    const before = store.getState()
    await chat.write(before)
    const saved = await chat.read(logChatFailure('mergeOtherTabs'))
    const { caching, outbox, user } = store.getState()
    if (!user.accessToken && hasChatMessages(saved)) {
      // Another tab saved messages after this one signed out. Delete them, so that the next user cannot read
      // them.
      await chat.deleteMessages()
      return mergeOtherTabs()
    }
    if (caching !== before.caching || outbox !== before.outbox) return mergeOtherTabs()
    store.dispatch(restoreSlices(chat.restore(saved)))
  }

  return {
    restored: runInQueue(restore),
    flush,
    mergeOtherTabs: () => runInQueue(mergeOtherTabs).catch(logChatFailure('mergeOtherTabs')),
    isSessionOver: () =>
      runInQueue(async () => {
        const lastSaved: Partial<UserState> = savedStates.get(credentialsPart) ?? {}
        const saved: Partial<UserState> = await readPart(credentialsPart)
        isSessionReplaced ||= (saved.accessToken ?? null) !== (lastSaved.accessToken ?? null)
        return isSessionReplaced
      }),
  }
}

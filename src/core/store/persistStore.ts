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
  /** Resolves when the saved state has been loaded into the store. Never rejects. */
  restored: Promise<void>
  /** Saves pending changes immediately. Resolves when they are saved. */
  flush: () => Promise<void>
  /** Loads messages that were sent in other browser tabs into the store. */
  mergeOtherTabs: () => Promise<void>
  /** Whether the user has signed out or switched accounts in another browser tab. If so, this tab stops saving. */
  isSessionOver: () => Promise<boolean>
}

/** The delay before saving, in milliseconds. Changes during the delay are saved together. */
const WRITE_DELAY = 1000

/** The version of the saved format, for future migrations. The app does not read it yet. */
const VERSION = 13

/** Logs only the name of an error, because the message may contain user data. */
const logFailure = (operation: string, entry: string, error: unknown) =>
  LoggerService({
    funcName: `persistStore.${operation}`,
    text: `${entry}: ${error instanceof Error ? error.name : 'failed'}`,
  })

/** Returns the valid fields. An invalid field is left out, so that the others can still be restored. */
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
 * Loads one saved part of the store. Returns only the fields that can be read. The others keep their initial values.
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

/** Loads the saved state into the store, and saves the store whenever it changes. */
export function persistStore(store: Store<RootState>): Persistor {
  const savedStates = new Map<SavedPart, object>()
  const chat = new SavedChat()
  /** Runs writes one after another. Two simultaneous writes of the same entry could finish in the wrong order. */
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
      // Save credentials immediately. Encrypting them takes too long to wait until the page is being closed.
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
   * Loads messages that other browser tabs have saved. Starts again if the chat in this tab changes in the meantime,
   * because the loaded messages would overwrite the change.
   */
  async function mergeOtherTabs() {
    const before = store.getState()
    await chat.write(before)
    const saved = await chat.read(logChatFailure('mergeOtherTabs'))
    const { caching, outbox, user } = store.getState()
    if (!user.accessToken && hasChatMessages(saved)) {
      // Another tab has saved messages after this tab signed out. Delete them, so that the next user cannot read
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

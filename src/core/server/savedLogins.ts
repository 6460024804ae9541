import { getItem, setItem } from '@/core/platform/protectedStore'
import { LoggerService } from '@/core/utils/logger'

export interface Login {
  id: string
  token: string
}

export interface SavedLogins {
  /** What a new connection takes up again. */
  current?: Login
  /** Tokens that were signed out of and that the server still takes, for all the device knows. */
  ended: readonly string[]
}

const ENTRY = 'live-connection/logins'

const NONE: SavedLogins = { ended: [] }

export async function readLogins(): Promise<SavedLogins> {
  try {
    const text = await getItem(ENTRY)
    return text === null ? NONE : JSON.parse(text)
  } catch {
    LoggerService({ funcName: 'savedLogins.readLogins', text: 'The saved logins cannot be read' })
    return NONE
  }
}

let saving = Promise.resolve()

/** One after the other: the device may finish two quick writes in either order. */
export function saveLogins(logins: SavedLogins) {
  saving = saving
    .then(() => setItem(ENTRY, JSON.stringify(logins)))
    .catch(() =>
      LoggerService({ funcName: 'savedLogins.saveLogins', text: 'The logins cannot be saved' }),
    )
}

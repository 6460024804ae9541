import { getItem, setItem } from '@/core/platform/protectedStore'
import { LoggerService } from '@/core/utils/logger'

export interface Login {
  id: string
  token: string
}

export interface SavedLogins {
  /** The current login. It is sent again on every new connection. */
  current?: Login
  /**
   * The tokens of users who signed out while offline. The server accepts a token until the logout reaches it.
   */
  ended: readonly string[]
}

const ENTRY = 'live-connection/logins'

const NO_LOGINS: SavedLogins = { ended: [] }

export async function readLogins(): Promise<SavedLogins> {
  try {
    const text = await getItem(ENTRY)
    return text === null ? NO_LOGINS : JSON.parse(text)
  } catch {
    LoggerService({ funcName: 'savedLogins.readLogins', text: 'The saved logins cannot be read' })
    return NO_LOGINS
  }
}

let saving = Promise.resolve()

/**
 * Saves the logins. Writes run one after another, because two simultaneous writes could finish in the wrong
 * order.
 */
export function saveLogins(logins: SavedLogins) {
  saving = saving
    .then(() => setItem(ENTRY, JSON.stringify(logins)))
    .catch(() =>
      LoggerService({ funcName: 'savedLogins.saveLogins', text: 'The logins cannot be saved' }),
    )
}

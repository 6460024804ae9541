/*
 * Keeps one login as JSON in the protected store. Storage failures are logged and not thrown, so
 * callers cannot tell an unreadable login from a missing one.
 */
import { getItem, removeItem, setItem } from '@/core/platform/protectedStore'
import { LoggerService } from '@/core/utils/logger'

export interface Login {
  id: string
  token: string
}

const ENTRY = 'live-connection/login'

/** The login that a new connection takes up again. */
export async function readLogin(): Promise<Login | undefined> {
  try {
    const text = await getItem(ENTRY)
    return text === null ? undefined : JSON.parse(text)
  } catch {
    LoggerService({ funcName: 'savedLogin.readLogin', text: 'The saved login cannot be read' })
    return undefined
  }
}

/**
 * Passing undefined deletes the entry. The promise also resolves when the write failed.
 */
export async function saveLogin(login: Login | undefined): Promise<void> {
  try {
    await (login ? setItem(ENTRY, JSON.stringify(login)) : removeItem(ENTRY))
  } catch {
    LoggerService({ funcName: 'savedLogin.saveLogin', text: 'The login cannot be saved' })
  }
}

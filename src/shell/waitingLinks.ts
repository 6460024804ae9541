import type { AppLink } from '@/core/platform/links'
import { getItem, setItem } from '@/core/platform/protectedStore'
import { createTaskQueue } from '@/core/utils/createTaskQueue'
import { LoggerService } from '@/core/utils/logger'

/** Each link in the app's e-mails contains one of these paths. */
export const LINK_PATHS = ['/reset-password', '/verify-email', '/invite-group'] as const

export type LinkPath = (typeof LINK_PATHS)[number]

export interface WaitingLink extends AppLink {
  /** The ids of users who have already been asked whether to join, although they were not invited. */
  askedIds?: string[]
}

/**
 * Links that could not be opened yet, or that were sent to another user. Only the latest link for each path
 * is kept.
 */
export type WaitingLinks = Partial<Record<LinkPath, WaitingLink>>

export interface SavedLinks extends WaitingLinks {
  /** The link behind the open password form. */
  open?: AppLink
}

const STORAGE_KEY = 'waitingLinks'

// Does not log the original error, because its message could contain a token.
const logFailure = (text: string) => LoggerService({ funcName: 'waitingLinks', text })

/**
 * Returns links that were saved before the app was closed. For example, invited users must first sign up, and
 * may close the app to read the e-mail that verifies their address.
 */
export async function readWaitingLinks(): Promise<SavedLinks> {
  try {
    return JSON.parse((await getItem(STORAGE_KEY)) ?? '{}')
  } catch {
    logFailure('The waiting links cannot be read')
    return {}
  }
}

/** Saves the links one after the other. Otherwise, an older version could overwrite a newer one. */
const runInQueue = createTaskQueue()

export const saveWaitingLinks = (links: SavedLinks) =>
  runInQueue(() => setItem(STORAGE_KEY, JSON.stringify(links))).catch(() =>
    logFailure('The waiting links cannot be saved'),
  )

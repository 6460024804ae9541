import type { AppLink } from '@/core/platform/links'
import { getItem, setItem } from '@/core/platform/protectedStore'
import { createTaskQueue } from '@/core/utils/createTaskQueue'
import { LoggerService } from '@/core/utils/logger'

/** The paths of the links in e-mails, one for each purpose. */
export const LINK_PATHS = ['/reset-password', '/verify-email', '/invite-group'] as const

export type LinkPath = (typeof LINK_PATHS)[number]

export interface WaitingLink extends AppLink {
  /** The ids of other users who have already been asked about this invitation. */
  askedIds?: string[]
}

/** The latest link of each kind that could not be opened yet, or that is for another user. */
export type WaitingLinks = Partial<Record<LinkPath, WaitingLink>>

export interface SavedLinks extends WaitingLinks {
  /** The link of the form for a new password, if the form is open. */
  open?: AppLink
}

const STORAGE_KEY = 'waitingLinks'

// Does not log the error, because its message could contain a token.
const logFailure = (text: string) => LoggerService({ funcName: 'waitingLinks', text })

/**
 * Returns the links that were saved before the app closed. For example, an invited user first has to sign up,
 * which includes a link to verify the e-mail address.
 */
export async function readWaitingLinks(): Promise<SavedLinks> {
  try {
    return JSON.parse((await getItem(STORAGE_KEY)) ?? '{}')
  } catch {
    logFailure('The waiting links cannot be read')
    return {}
  }
}

/** Writes one after the other. Otherwise, an older write could finish last. */
const runInQueue = createTaskQueue()

export const saveWaitingLinks = (links: SavedLinks) =>
  runInQueue(() => setItem(STORAGE_KEY, JSON.stringify(links))).catch(() =>
    logFailure('The waiting links cannot be saved'),
  )

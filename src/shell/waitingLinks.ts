import type { AppLink } from '@/core/platform/links'
import { getItem, setItem } from '@/core/platform/protectedStore'
import { LoggerService } from '@/core/utils/logger'
import { takingTurns } from '@/core/utils/takingTurns'

/** What a link of our mails is for, as its path says. */
export const LINK_KINDS = ['/reset-password', '/verify-email', '/invite-group'] as const

export type LinkKind = (typeof LINK_KINDS)[number]

export interface WaitingLink extends AppLink {
  /** Accounts with another address than the invited one, which have been asked all the same. */
  askedIds?: string[]
}

/** Of each kind the latest link that no screen could follow yet, or that is not for whoever was here since. */
export type WaitingLinks = Partial<Record<LinkKind, WaitingLink>>

export interface SavedLinks extends WaitingLinks {
  /** The link for a new password whose screen is open. */
  open?: AppLink
}

const ENTRY = 'waitingLinks'

// What went wrong may quote a token.
const report = (text: string) => LoggerService({ funcName: 'waitingLinks', text })

/** They outlive a restart: who is invited signs up first, and verifies an address by another link. */
export async function readWaitingLinks(): Promise<SavedLinks> {
  try {
    return JSON.parse((await getItem(ENTRY)) ?? '{}')
  } catch {
    report('The waiting links cannot be read')
    return {}
  }
}

/** The device may finish two writes in either order. */
const inTurn = takingTurns()

export const keepWaitingLinks = (links: SavedLinks) =>
  inTurn(() => setItem(ENTRY, JSON.stringify(links))).catch(() =>
    report('The waiting links cannot be saved'),
  )

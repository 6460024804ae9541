import { chatPublications } from './chat/publications.ts'
import type { Publication } from './ddp/liveDocument.ts'
import { profilePublications } from './profiles/publications.ts'

/** The publications that clients can subscribe to, by name. */
export const publications: ReadonlyMap<string, Publication> = new Map(
  Object.entries({ ...chatPublications, ...profilePublications }),
)

import { chatPublications } from './chat/publications.ts'
import type { Publication } from './ddp/liveDocument.ts'
import { profilePublications } from './profiles/publications.ts'

/** Everything that a client can subscribe to. */
export const publications: ReadonlyMap<string, Publication> = new Map(
  Object.entries({ ...chatPublications, ...profilePublications }),
)

import { refuse } from './refusal.ts'
import type { Input } from './schemaTypes.ts'

const USUAL = 20
const MOST = 100

/** Which part of a list is asked for. */
export function readPage({ page, limit }: Input<'PaginationInput'>) {
  const size = Math.min(limit ?? USUAL, MOST)
  const number = page ?? 1
  if (size < 1 || number < 1) refuse('Bad request')
  return {
    skip: (number - 1) * size,
    limit: size,
    /** The next page's number, none after the last of that many entries. */
    nextPage: (count: number) => (number * size < count ? number + 1 : null),
  }
}

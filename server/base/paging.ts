import { refuse } from './refusal.ts'
import type { Input } from './schemaTypes.ts'

const DEFAULT_PAGE_SIZE = 20
const MAX_PAGE_SIZE = 100

/** The part of a list to read. */
export interface PageWindow {
  skip: number
  limit: number
}

/** Reads one page of a list. Reads one extra item to find out whether there is a next page. */
export function readPage<Item>(
  { page, limit }: Input<'PaginationInput'>,
  readItems: (window: PageWindow) => readonly Item[],
) {
  const size = Math.min(limit ?? DEFAULT_PAGE_SIZE, MAX_PAGE_SIZE)
  const number = page ?? 1
  if (size < 1 || number < 1) refuse('Bad request')
  const items = readItems({ skip: (number - 1) * size, limit: size + 1 })
  return { items: items.slice(0, size), nextPage: items.length > size ? number + 1 : null }
}

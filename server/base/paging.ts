import { refuse } from './refusal.ts'
import type { Input } from './schemaTypes.ts'

const USUAL = 20
const MOST = 100

/** Which part of a list is read. */
export interface Window {
  skip: number
  limit: number
}

/** Reads the page that is asked for; one item more tells whether there is another. */
export function readPage<Item>(
  { page, limit }: Input<'PaginationInput'>,
  read: (window: Window) => readonly Item[],
) {
  const size = Math.min(limit ?? USUAL, MOST)
  const number = page ?? 1
  if (size < 1 || number < 1) refuse('Bad request')
  const items = read({ skip: (number - 1) * size, limit: size + 1 })
  return { items: items.slice(0, size), nextPage: items.length > size ? number + 1 : null }
}

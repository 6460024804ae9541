import { writeItems } from '@/core/platform/itemStore'
import { getItem, removeItem } from '@/core/platform/keyValueStore'

const PAGES = 'root/caching'
const OUTBOX = 'root/outbox'

/** What cannot be read is given up, and costs no more than itself. */
async function read(entry: string) {
  try {
    return JSON.parse((await getItem(entry)) ?? 'null')
  } catch {
    return null
  }
}

const asList = (saved: unknown) => (Array.isArray(saved) ? saved : [])

/**
 * Earlier builds kept the chat in pages, and what was yet to be sent in one entry. The first start after one
 * brings both to where `SavedChat` looks. Once no device comes from there, this file can go.
 */
export async function takeOverFormerChat(): Promise<void> {
  const [pageCount, outbox] = await Promise.all([read(PAGES), read(OUTBOX)])
  if (!pageCount && !outbox) return

  const pages = Array.from({ length: Number(pageCount) || 0 }, (_, page) => `${PAGES}/${page}`)
  const rows = (await Promise.all(pages.map(read))).flatMap(asList)
  const { messages, unanswered } = outbox?.state ?? {}
  rows.push(...asList(messages).map((entry) => ['outbox', entry]))
  rows.push(...asList(unanswered).map((entry) => ['unanswered', entry]))

  const items = new Map<string, string>()
  for (const row of rows) {
    // Places are empty where a list has become shorter.
    const [list, item] = asList(row)
    const id = item?._id ?? item?.message?._id
    if (id) items.set(`${list} ${id}`, JSON.stringify([list, items.size + 1, item]))
  }
  await writeItems(items)
  await Promise.all([PAGES, OUTBOX, ...pages].map(removeItem))
}

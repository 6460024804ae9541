import { isJSON, parseStringToJson } from '@/core/utils/json'

/** Returns the HTML of a page. The server sends plain HTML or a JSON object: {"content": "..."}. */
export function readPageHtml(contents: string | null | undefined): string {
  if (!contents) return ''
  if (!isJSON(contents)) return contents
  const page = parseStringToJson(contents) as { content?: unknown } | null
  return typeof page?.content === 'string' ? page.content : ''
}

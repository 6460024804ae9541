import { isJSON, parseStringToJson } from '@/core/utils/json'

/** The server wraps a page's HTML as {"content": "..."}; a text that is no JSON is the HTML itself. */
export function readPageHtml(contents: string | null | undefined): string {
  if (!contents) return ''
  if (!isJSON(contents)) return contents
  const page = parseStringToJson(contents) as { content?: unknown } | null
  return typeof page?.content === 'string' ? page.content : ''
}

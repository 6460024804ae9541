import { isJSON, parseStringToJson } from '@/core/utils/json'

/** Returns the HTML of a page. The server sends plain HTML or a JSON object: {"content": "..."}. */
export function extractPageHtml(serverContent: string | null | undefined): string {
  if (!serverContent) return ''
  if (!isJSON(serverContent)) return serverContent
  const page = parseStringToJson(serverContent) as { content?: unknown } | null
  return typeof page?.content === 'string' ? page.content : ''
}

/*
 * Builds the page of stored mails as one HTML string, with a table row for each mail or a hint if
 * there are none. Addresses, links and kinds pass through escapeHtml before they enter the markup.
 */
import { getLatestMails } from './mails.ts'

const HTML_ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
}
/**
 * Replaces everything in one pass, so the ampersand of a new entity is not escaped again: "a<b&c"
 * becomes "a&lt;b&amp;c". Attribute values have to stay in double quotes, because single quotes
 * are left alone.
 */
const escapeHtml = (text: string) =>
  text.replace(/[&<>"]/g, (character) => HTML_ENTITIES[character] ?? '')

/** Returns an HTML page that lists the latest mails with their links. */
export function renderMailsPage(): string {
  // The Swedish locale writes the year first, then month, day and a 24-hour time.
  const rows = getLatestMails().map(
    ({ kind, address, link, createdAt }) => `<tr>
      <td><time>${new Date(createdAt).toLocaleString('sv')}</time></td>
      <td>${escapeHtml(address)}</td>
      <td><a href="${escapeHtml(link)}">${escapeHtml(kind)}</a></td>
    </tr>`,
  )
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Emails</title>
<style>
  body { font: 16px/1.5 system-ui, sans-serif; color: #1f2933; background: #f5f7fa; margin: 2rem auto; max-width: 48rem; padding: 0 1rem }
  table { width: 100%; border-collapse: collapse; background: #fff; border-radius: 12px; overflow: hidden }
  td { padding: .75rem 1rem; border-bottom: 1px solid #e4e7eb; overflow-wrap: anywhere }
  time { color: #616e7c; white-space: nowrap }
  a { color: #0b69a3; font-weight: 600; text-transform: capitalize }
</style>
<h1>Emails</h1>
${rows.length > 0 ? `<table>${rows.join('')}</table>` : '<p>No mail yet. Sign up, ask for a new password or invite somebody.</p>'}
</html>`
}

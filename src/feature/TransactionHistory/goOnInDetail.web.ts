import { DETAIL_ID } from './detailId'

/**
 * Who chooses a transaction by keys goes on in its detail, which lies behind thousands of rows. Escape
 * leads back to the row.
 */
export function goOnInDetail() {
  const row = document.querySelector<HTMLElement>('button:focus-visible')
  if (!row) return
  requestAnimationFrame(() => {
    const detail = document.getElementById(DETAIL_ID)
    const heading = detail?.querySelector<HTMLElement>('h2')
    if (!detail || !heading) return
    heading.tabIndex = -1
    heading.focus({ preventScroll: true })
    detail.onkeydown = ({ key }) => {
      if (key === 'Escape') row.focus()
    }
  })
}

import { DETAIL_ID } from './detailId'

/**
 * Moves the keyboard focus from the selected row to its detail. Otherwise the user would have to
 * tab through thousands of rows to get there. Escape returns to the row.
 */
export function focusTransactionDetail() {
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

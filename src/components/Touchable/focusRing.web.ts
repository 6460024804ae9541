import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'

/** Shows keyboard users which control has the focus. Text fields highlight their frame instead. */
const style = document.createElement('style')
style.textContent = `
  :focus-visible { outline: 2px solid ${COLORS.INFO50}; }
  /* ":where" has no specificity, so the component's own corners and offset win. */
  :where(:focus-visible) {
    outline-offset: 2px;
    border-radius: 8px;
    /* Keeps the focused control clear of sticky list headings and the tab bar. */
    scroll-margin: ${normalize(56)}px 16px ${normalize(100)}px;
  }
  /* A scroll area can fill the window, which would cut off an outer ring. */
  :where(:focus-visible:not([tabindex])) { outline-offset: -2px; }
  /* Headings get the focus only so that screen readers read them. */
  input, textarea, h1, h2 { outline: none !important; }
`
document.head.append(style)

/**
 * Scrolls to the focused control after the user has pressed Tab. Browsers do not scroll if the control is
 * partly visible.
 */
addEventListener('keyup', ({ key }) => {
  if (key !== 'Tab') return
  document.activeElement?.scrollIntoView({ block: 'nearest', inline: 'nearest' })
})

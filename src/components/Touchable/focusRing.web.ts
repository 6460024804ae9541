import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'

/** Shows keyboard users which control has the focus. Text fields highlight their frame instead. */
const style = document.createElement('style')
style.textContent = `
  :focus-visible { outline: 2px solid ${COLORS.INFO50}; }
  /* Components can override these rules, because ":where" has no specificity. */
  :where(:focus-visible) {
    outline-offset: 2px;
    border-radius: 8px;
    /* Leaves space for list headings and the tab bar, which would cover the focused control. */
    scroll-margin: ${normalize(56)}px 16px ${normalize(100)}px;
  }
  /* Scroll areas show the ring inside, because the edge of the window would cut it off. */
  :where(:focus-visible:not([tabindex])) { outline-offset: -2px; }
  /* Headings need no ring. They only get the focus so that screen readers announce them. */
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

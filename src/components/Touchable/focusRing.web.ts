import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'

/** Shown to who moves by keyboard only; text fields show their focus by their frame. */
const style = document.createElement('style')
style.textContent = `
  :focus-visible { outline: 2px solid ${COLORS.INFO50}; }
  /* Without weight: a component's own corners and offset win. */
  :where(:focus-visible) {
    outline-offset: 2px;
    border-radius: 8px;
    /* Comes into view with its ring, and under neither a list's heading nor the tab bar. */
    scroll-margin: ${normalize(56)}px 16px ${normalize(100)}px;
  }
  /* What scrolls and holds no control, from edge to edge. */
  :where(:focus-visible:not([tabindex])) { outline-offset: -2px; }
  /* Headings have the focus only to be heard. */
  input, textarea, h1, h2 { outline: none !important; }
`
document.head.append(style)

/** A browser is content when a part of it is in sight, as at the end of a strip. */
addEventListener('keyup', ({ key }) => {
  if (key !== 'Tab') return
  document.activeElement?.scrollIntoView({ block: 'nearest', inline: 'nearest' })
})

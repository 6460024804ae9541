import { COLORS } from '@/core/constants/colors'

/** Shown to who moves by keyboard only; text fields show their focus by their frame. */
const style = document.createElement('style')
style.textContent = `
  :focus-visible { outline: 2px solid ${COLORS.INFO50}; }
  /* Without weight: a component's own corners and offset win. */
  :where(:focus-visible) { outline-offset: 2px; border-radius: 8px; }
  /* Headings have the focus only to be heard. */
  input, textarea, h1 { outline: none !important; }
`
document.head.append(style)

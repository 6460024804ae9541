import { COLORS } from '@/core/constants/colors'

/** Shown to who moves by keyboard only; text fields show their focus by their frame. */
const style = document.createElement('style')
style.textContent = `
  :focus-visible { outline: 2px solid ${COLORS.INFO50}; outline-offset: 2px; }
  input, textarea { outline: none !important; }
`
document.head.append(style)

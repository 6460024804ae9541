/**
 * Browsers give a field that they filled in a colour of its own, which would lie in our frame as a
 * box. It cannot be taken away, only kept from ever arriving.
 */
const style = document.createElement('style')
style.textContent = 'input:autofill { transition: background-color 1000000s, color 1000000s; }'
document.head.append(style)

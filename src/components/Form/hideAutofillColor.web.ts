/**
 * Browsers give autofilled fields a background colour that styles cannot override. A transition that
 * practically never ends keeps the colour from appearing.
 */
const style = document.createElement('style')
style.textContent = 'input:autofill { transition: background-color 1000000s, color 1000000s; }'
document.head.append(style)

/**
 * Hides the background colour that browsers give to autofilled fields. Styles cannot override this colour, so
 * a transition of eleven days delays it.
 */
const style = document.createElement('style')
style.textContent = 'input:autofill { transition: background-color 1000000s, color 1000000s; }'
document.head.append(style)

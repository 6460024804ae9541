/**
 * Title and button label for choosing the language of the app.
 */
export const language = {
  title: 'Language',
  apply: 'Apply',
}

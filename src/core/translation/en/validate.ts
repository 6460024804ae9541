/**
 * Password-style rules around a value: 8 gives "At least 8 letters".
 */
export const validate = {
  length: 'At least {{field}} letters',
  number: '{{field}} Number',
  uppercase: '{{field}} Uppercase',
  symbol: '{{field}} Special Character',
}

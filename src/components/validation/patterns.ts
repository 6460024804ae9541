const PUNCTUATION = '!-/:-@\\[-`{-~'
const PASSWORD_CHARACTER = `[A-Za-z0-9${PUNCTUATION}₹]`

/** All Vietnamese letters with accents. */
const VIETNAMESE_LETTER = 'ÀÁÂÃÈÉÊÌÍÒÓÔÕÙÚÝàáâãèéêìíòóôõùúýĂăĐđĨĩŨũƠơƯư\u1ea0-\u1ef9'
const LETTER_OR_DIGIT = `[A-Za-z0-9${VIETNAMESE_LETTER}]`

const EMAIL_WORD = "[a-z0-9!#$%&'*+/=?^_`{|}~-]+"
const DOMAIN_LABEL = '[a-z0-9](?:[a-z0-9-]*[a-z0-9])?'

/** Finds an e-mail address anywhere in a text. */
export const REGEX_EMAIL = new RegExp(
  `${EMAIL_WORD}(?:\\.${EMAIL_WORD})*@(?:${DOMAIN_LABEL}\\.)+${DOMAIN_LABEL}`,
)

export const PASSWORD_MIN_LENGTH = 8
export const PASSWORD_MAX_LENGTH = 16

/** A valid password needs a digit, a capital letter and a special character. */
export const REGEX_PASSWORD_STRICT = new RegExp(
  `^(?=.*[0-9])(?=.*[A-Z])(?=.*[${PUNCTUATION}₹])${PASSWORD_CHARACTER}{${PASSWORD_MIN_LENGTH},${PASSWORD_MAX_LENGTH}}$`,
)

/** Finds a special character in a password. */
export const PASSWORD_SYMBOL = new RegExp(`[${PUNCTUATION}₹]`)

export const WHITE_SPACE = /\s+/
export const VIETNAMESE = new RegExp(`[${VIETNAMESE_LETTER}]`)
export const CONSECUTIVE_TWO_SPACES = / {2,}/
export const CONSECUTIVE_TWO_SPECIALS = new RegExp(`[^A-Za-z0-9\\s${VIETNAMESE_LETTER}]{2,}`)
export const START_WITH_LETTER_NUMBER = new RegExp(`^${LETTER_OR_DIGIT}`)
export const END_WITH_LETTER_NUMBER = new RegExp(`${LETTER_OR_DIGIT}$`)

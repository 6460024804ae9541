import {
  CONSECUTIVE_TWO_SPACES,
  CONSECUTIVE_TWO_SPECIALS,
  END_WITH_LETTER_NUMBER,
  START_WITH_LETTER_NUMBER,
} from '@/components/validation/patterns'
import type { LabelKey } from '@/core/translation/keys'

/** Returns the text in the format in which tags are stored and compared. */
export const formatTag = (text: string) =>
  text.trim().toLowerCase().replace(CONSECUTIVE_TWO_SPACES, ' ')

/** Characters that are allowed wherever letters are, as in "(work)" or "a|b". */
const LETTER_LIKE_CHARACTERS = /[()|]/g

/** Returns the translation key of the reason why a tag cannot be added, or "" if it can. */
export function findTagError(tag: string, tagsAdded: readonly string[]): LabelKey {
  const letters = tag.replace(LETTER_LIKE_CHARACTERS, 'x')
  if (CONSECUTIVE_TWO_SPECIALS.test(letters)) {
    return 'error.tagsCannotHave2ConsecutiveSpecialCharacters'
  }
  if (!START_WITH_LETTER_NUMBER.test(letters) || !END_WITH_LETTER_NUMBER.test(letters)) {
    return 'error.tagsMustBeStartEndWithLetterOrNumber'
  }
  return tagsAdded.includes(tag) ? 'error.existedTag' : ''
}

/**
 * Adds a tag that the user has typed but not confirmed. If it is invalid, returns the tags without
 * it and the error.
 */
export function addTypedTag(
  tags: readonly string[],
  typedText: string,
): { tags: readonly string[]; tagError: LabelKey } {
  const tag = formatTag(typedText)
  if (tag === '' || tags.includes(tag)) return { tags, tagError: '' }
  const tagError = findTagError(tag, tags)
  return { tags: tagError ? tags : [...tags, tag], tagError }
}

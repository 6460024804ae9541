import {
  CONSECUTIVE_TWO_SPACES,
  CONSECUTIVE_TWO_SPECIALS,
  END_WITH_LETTER_NUMBER,
  START_WITH_LETTER_NUMBER,
} from '@/components/validation/patterns'
import type { LabelKey } from '@/core/translation/keys'

/**
 * Converts a typed text to the format in which tags are stored, such as " Night Out " to "night
 * out".
 */
export const formatTag = (text: string) =>
  text.trim().toLowerCase().replace(CONSECUTIVE_TWO_SPACES, ' ')

/** Tags can contain these characters wherever they can contain letters, as in "(work)" or "a|b". */
const LETTER_LIKE_CHARACTERS = /[()|]/g

/**
 * Returns the translation key of the error if a tag cannot be added, and otherwise an empty string.
 */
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
 * Adds a tag that the user has typed but not confirmed. If the tag is invalid, returns an error and
 * the tags without it.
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

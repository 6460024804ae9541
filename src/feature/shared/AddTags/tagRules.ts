import {
  CONSECUTIVE_TWO_SPACES,
  CONSECUTIVE_TWO_SPECIALS,
  END_WITH_LETTER_NUMBER,
  START_WITH_LETTER_NUMBER,
} from '@/components/validation/patterns'
import type { LabelKey } from '@/core/translation/keys'

/** As a tag is kept and compared. */
export const formatTag = (text: string) =>
  text.trim().toLowerCase().replace(CONSECUTIVE_TWO_SPACES, ' ')

/** In a tag these three are as good as letters: "(work)", "a|b". */
const BRACKETS_AND_BARS = /[()|]/g

/** What is wrong with a new tag; an empty text when nothing is. */
export function findTagError(tag: string, tagsAdded: readonly string[]): LabelKey {
  const letters = tag.replace(BRACKETS_AND_BARS, 'x')
  if (CONSECUTIVE_TWO_SPECIALS.test(letters)) {
    return 'error.tagsCannotHave2ConsecutiveSpecialCharacters'
  }
  if (!START_WITH_LETTER_NUMBER.test(letters) || !END_WITH_LETTER_NUMBER.test(letters)) {
    return 'error.tagsMustBeStartEndWithLetterOrNumber'
  }
  return tagsAdded.includes(tag) ? 'error.existedTag' : ''
}

/** The tags together with one that was typed and never confirmed, or what is wrong with that. */
export function withTypedTag(
  tags: readonly string[],
  typed: string,
): { tags: readonly string[]; tagError: LabelKey } {
  const tag = formatTag(typed)
  if (tag === '' || tags.includes(tag)) return { tags, tagError: '' }
  const tagError = findTagError(tag, tags)
  return { tags: tagError ? tags : [...tags, tag], tagError }
}

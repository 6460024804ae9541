import type { Language } from '../../src/core/constants/languages.ts'
import { tag as en } from '../../src/core/translation/en/tag.ts'
import { tag as vi } from '../../src/core/translation/vi/tag.ts'

/** The names of the built-in tags in each language. */
export const BUILT_IN_TAGS: Record<Language, typeof en> = { en, vi }

const TRANSLATIONS = (Object.keys(en) as (keyof typeof en)[]).map((key) =>
  Object.values(BUILT_IN_TAGS).map((names) => names[key]),
)

const TRANSLATIONS_BY_NAME = new Map(
  TRANSLATIONS.flatMap((names) => names.map((name) => [name, names] as const)),
)

/** Returns the names of a built-in tag in all languages. Tags that users have created have only one name. */
export const getTagTranslations = (name: string): readonly string[] =>
  TRANSLATIONS_BY_NAME.get(name) ?? [name]

/** Removes tags that are translations of an earlier tag in the list, such as "lương" after "salary". */
export function removeTranslatedDuplicates(tags: readonly string[]): string[] {
  const seen = new Set<string>()
  return tags.filter((tag) => {
    const isNew = !seen.has(tag)
    for (const name of getTagTranslations(tag)) seen.add(name)
    return isNew
  })
}

import type { Language } from '../../src/core/constants/languages.ts'
import { tag as en } from '../../src/core/translation/en/tag.ts'
import { tag as vi } from '../../src/core/translation/vi/tag.ts'

/** The names that the app gives to the built-in tags. */
export const BUILT_IN_TAGS: Record<Language, typeof en> = { en, vi }

const TAGS = (Object.keys(en) as (keyof typeof en)[]).map((key) =>
  Object.values(BUILT_IN_TAGS).map((names) => names[key]),
)

/** What a tag is called in all languages; one that somebody has thought of has a single name. */
const BY_NAME = new Map(TAGS.flatMap((names) => names.map((name) => [name, names] as const)))
export const namesOfTag = (name: string): readonly string[] => BY_NAME.get(name) ?? [name]

/** Each tag under the first of its names: who share a ledger may have it in different languages. */
export function withoutTranslations(tags: readonly string[]): string[] {
  const seen = new Set<string>()
  return tags.filter((tag) => {
    const isNew = !seen.has(tag)
    for (const name of namesOfTag(tag)) seen.add(name)
    return isNew
  })
}

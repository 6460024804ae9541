/**
 * Names the legal pages and builds cache keys that differ by page and language.
 */
export const STATIC_PAGES = ['Term Page', 'Privacy Page'] as const

export type StaticPageName = (typeof STATIC_PAGES)[number]

export const StaticPageQueryKeys = {
  getStaticPageByName: (name: StaticPageName, language: string) =>
    ['getStaticPageByName', name, language] as const,
}

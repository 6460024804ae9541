export const STATIC_PAGES = ['Term Page', 'Privacy Page'] as const

export type StaticPageName = (typeof STATIC_PAGES)[number]

export const StaticPageQueryKeys = {
  /** Each language has its own version of a page. */
  getStaticPageByName: (name: StaticPageName, language: string) =>
    ['getStaticPageByName', name, language] as const,
}

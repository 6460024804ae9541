/**
 * Holds the search label, found under the key "home.search".
 */
export const home = {
  search: 'Search',
}

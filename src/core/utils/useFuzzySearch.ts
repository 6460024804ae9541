/** The search as screens know it. It holds no state: handlers and operations call the same function. */
export { fuzzySearch as useFuzzySearch } from './fuzzySearch'

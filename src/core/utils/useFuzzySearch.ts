/** `fuzzySearch` under the name that screens use. It is not really a hook, so it can be called anywhere. */
export { fuzzySearch as useFuzzySearch } from './fuzzySearch'

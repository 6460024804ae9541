export { canStoreData } from './browserDatabase'

/**
 * Asks the browser not to delete the page's data when the disk is full. Some browsers ask the user, others agree
 * only if the user visits the page often. It is safe to call this at every start.
 */
export async function requestPersistentStorage() {
  // `navigator.storage` is undefined if the page is not served over HTTPS.
  await navigator.storage?.persist()
}

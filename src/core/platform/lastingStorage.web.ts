export { keepsData } from './browserDatabase'

/**
 * Asks the browser to spare this page's data when it needs room. It may refuse at first and agree once
 * the person comes often; some browsers ask the person. Asking again where it has agreed costs nothing.
 */
export async function requestLastingStorage() {
  // A page served without encryption has no say in it.
  await navigator.storage?.persist()
}

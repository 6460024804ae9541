/** Asks the browser to spare this page's data when it needs room. Some browsers ask the user. */
export async function requestLastingStorage() {
  // A page served without encryption has no say in it.
  await navigator.storage?.persist()
}

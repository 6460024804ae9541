/**
 * Gives the connection to one of the page's databases. A browser may cut it at any time, as Safari
 * does to pages in the background; whoever asks next gets a new one.
 */
export function connectTo(
  name: string,
  createStores: (database: IDBDatabase) => void,
): () => Promise<IDBDatabase> {
  let connection: Promise<IDBDatabase> | undefined

  function forget() {
    connection = undefined
  }

  const open = () =>
    new Promise<IDBDatabase>((resolve, reject) => {
      const request = indexedDB.open(name, 1)
      request.onupgradeneeded = () => createStores(request.result)
      request.onsuccess = () => {
        const database = request.result
        // Another tab waits for this one when it deletes the site's data.
        database.onversionchange = () => {
          database.close()
          forget()
        }
        database.onclose = forget
        resolve(database)
      }
      request.onerror = () => {
        forget()
        reject(request.error)
      }
    })

  return () => {
    connection ??= open()
    return connection
  }
}

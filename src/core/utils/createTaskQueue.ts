/** Creates a queue that runs async tasks one after another. A failed task does not stop the next ones. */
export function createTaskQueue() {
  let lastTask: Promise<unknown> = Promise.resolve()

  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    const result = lastTask.then(task)
    lastTask = result.catch(() => undefined)
    return result
  }
}

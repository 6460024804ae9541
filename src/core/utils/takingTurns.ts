/** For tasks that must not overtake each other: each starts when the one before has come to an end. */
export function takingTurns() {
  let last: Promise<unknown> = Promise.resolve()

  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    const turn = last.then(task)
    last = turn.catch(() => undefined)
    return turn
  }
}

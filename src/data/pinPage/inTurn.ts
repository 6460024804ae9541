let last: Promise<unknown> = Promise.resolve()

/**
 * What concerns the quick pins reaches the server one after the other, also from an editor that was left:
 * who opens it again is shown what has come of the moves before.
 */
export function inTurn<Result>(request: () => Promise<Result>): Promise<Result> {
  const turn = last.then(request)
  last = turn.catch(() => undefined)
  return turn
}

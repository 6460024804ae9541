/** A weight is a letter: "a" for nothing, "b" and further for what speaks for a kind, "Z" and back against. */
export const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz'
/** Where the letter for nothing stands */
export const MIDDLE = LETTERS.indexOf('a')
/** From one letter to the next */
export const STEP = 0.1

const WEIGHTS = new Map(Array.from(LETTERS, (letter, at) => [letter, (at - MIDDLE) * STEP]))

/**
 * A judge weighs what is found in something, and says how likely it is of each kind, from 0 to 1. The table
 * has a line for each feature: a letter for each kind, and then the feature. It was learned from what
 * people write, by scripts/sentences.
 */
export function createJudge<Kind extends string>(kinds: readonly Kind[], lines: string) {
  let table: Map<string, string> | undefined

  /** Taken apart at the first question: the app starts without it. */
  function weightsOf(feature: string): string | undefined {
    table ??= new Map(
      lines.split('\n').map((line) => [line.slice(kinds.length), line.slice(0, kinds.length)]),
    )
    return table.get(feature)
  }

  return (features: Iterable<string>): Record<Kind, number> => {
    const sums = kinds.map(() => 0)
    for (const feature of features) {
      const weights = weightsOf(feature)
      if (!weights) continue
      for (let at = 0; at < sums.length; at++) {
        sums[at] = (sums[at] ?? 0) + (WEIGHTS.get(weights.charAt(at)) ?? 0)
      }
    }
    const parts = sums.map(Math.exp)
    const all = parts.reduce((sum, part) => sum + part)
    return Object.fromEntries(kinds.map((kind, at) => [kind, (parts[at] ?? 0) / all])) as Record<
      Kind,
      number
    >
  }
}

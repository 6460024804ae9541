/** Returns a random item of a list. */
export const pickRandom = <Item>(list: readonly [Item, ...Item[]]): Item =>
  list[Math.floor(Math.random() * list.length)] ?? list[0]

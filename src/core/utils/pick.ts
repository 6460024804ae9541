/** One of the list by chance, each as likely as the others. */
export const pick = <Item>(list: readonly [Item, ...Item[]]): Item =>
  list[Math.floor(Math.random() * list.length)] ?? list[0]

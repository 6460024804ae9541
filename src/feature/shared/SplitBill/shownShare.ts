/** Even shares are written with two decimals; people see, and go on typing from, whole ones without. */
export const shownShare = (amount: string) => amount.replace('.00', '')

/** Only a browser's keys lead from row to row. */
export function goOnInDetail() {}

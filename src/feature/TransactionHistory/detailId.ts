/** The element beside a tablet's list. */
export const DETAIL_ID = 'transaction-detail'

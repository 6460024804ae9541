/** The element id of the transaction detail beside a tablet's list. */
export const DETAIL_ID = 'transaction-detail'

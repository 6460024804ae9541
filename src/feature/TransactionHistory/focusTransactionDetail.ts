/** Does nothing on a device: only a browser's keyboard focus has to move to the detail. */
export function focusTransactionDetail() {}

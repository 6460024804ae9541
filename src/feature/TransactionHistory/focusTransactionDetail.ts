/** Does nothing in the native apps. Only a browser has to move the keyboard focus. */
export function focusTransactionDetail() {}

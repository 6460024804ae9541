import { TransactionDetail } from './TransactionDetail'

/** Shows the transaction of the route on a separate screen. */
export const TransactionDetailScreen = () => <TransactionDetail />

import { TransactionDetail } from './TransactionDetail'

/** A transaction on a screen of its own. */
export const TransactionDetailScreen = () => <TransactionDetail />

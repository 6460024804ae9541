import { TransactionDetail } from './TransactionDetail'

/** Full-screen transaction detail. A tablet's history shows the detail beside its list instead. */
export const TransactionDetailScreen = () => <TransactionDetail />

import { toHundredths } from '@/core/money/hundredths'
import { toAmount } from '../../../server/base/money'
import { convertAndSumAmounts } from '../../../server/jars/jars'
import { type Transaction, transactions } from '../../../server/transactions/transaction'
import type { Press } from './ExpectedRecord'

type Money = Record<string, number>

/** Returns the amount that a transaction adds to a jar. */
function getAddedAmount(jar: string, { type, category, amount, budgets, isDeleted }: Transaction) {
  if (isDeleted) return 0
  if (type === 'EXPENSE') return category === jar ? -amount : 0
  return budgets.find((share) => share.type === jar)?.amount ?? 0
}

/**
 * Calculates the money in a jar: the amount that a user has set, and all transactions since. An edit of the amount only
 * counts if the jar still has an amount that the user has seen, and if no transaction has changed it since.
 */
export class ExpectedJar {
  private money: Money = {}
  private changedAt = 0
  private addedMoney: Money = {}

  constructor(
    private readonly type: string,
    private readonly transactionIds: readonly string[],
  ) {
    this.addTransactions(0)
  }

  get amount() {
    return toAmount(convertAndSumAmounts('VND', this.money))
  }

  get fieldName() {
    return `${this.type} amount`
  }

  private addTransactions(time: number) {
    const addedMoney: Money = {}
    for (const id of this.transactionIds) {
      const transaction = transactions.get(id)
      if (!transaction) continue
      const { currency } = transaction
      const added = getAddedAmount(this.type, transaction)
      addedMoney[currency] = (addedMoney[currency] ?? 0) + added
    }
    for (const currency of Object.keys({ ...addedMoney, ...this.addedMoney })) {
      const difference = (addedMoney[currency] ?? 0) - (this.addedMoney[currency] ?? 0)
      if (!difference) continue
      this.money = { ...this.money, [currency]: (this.money[currency] ?? 0) + difference }
      this.changedAt = time
    }
    this.addedMoney = addedMoney
  }

  /** Call this whenever the server has processed an edit of any record. */
  receive({ entries }: Press, time: number) {
    this.addTransactions(time)
    const entry = entries[this.fieldName]
    if (!entry || entry.time < this.changedAt) return
    this.changedAt = entry.time
    if (entry.seenValues.includes(this.amount) && entry.value !== this.amount) {
      this.money = { VND: toHundredths(Number(entry.value)) }
    }
  }
}

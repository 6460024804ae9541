import { useEffect, useEffectEvent, useState } from 'react'
import {
  applyKeyToJar,
  applyTypedAmounts,
  createJarParts,
  findSplitTotalError,
  type JarPart,
  type SplitTotalError,
  type SplitUnit,
} from '@/core/money/jarSplit'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getTransactionChangeCount } from '@/core/store/selectors/dashboard'
import type { JarShare } from '@/core/types/transaction'
import { useOnChange } from '@/core/utils/useOnChange'
import { useTrailingDebounce } from '@/core/utils/useTrailingDebounce'
import { useGetJarBudgetingAPI } from '@/data/jar/useGetJarBudgetingAPI'

export interface SplitIncome {
  /** The income as a number, or as text with a decimal point. */
  amount: number | string
  currencyCode: string
  /**
   * Whether this step of the form is visible. Each time it appears, it loads the split that the
   * server proposes.
   */
  isLoadBudget: boolean
  /** Called after each change with the new split, and with an error if the total is wrong. */
  getBudgets: (budgets: readonly JarShare[], error: SplitTotalError | null) => void
  /** Called with "HIDE" while the keypad covers the form's buttons. */
  setFooterButtonStatus: (status: 'SHOW' | 'HIDE') => void
  /**
   * The id if the income is already recorded. If its amount has not changed, the server proposes
   * the saved split.
   */
  id?: string
}

export type SplitLayout = 'CARD' | 'TABLE'

/**
 * In milliseconds. Loading the server's proposal starts after the animation that opens this step.
 */
const PROPOSAL_DELAY = 500

/**
 * Debounce delay in milliseconds. Saving the income also changes the balances. With this delay, the
 * form closes before it would load them again.
 */
const CHANGE_DELAY = 1000

/**
 * Manages how an income is split between the jars (budgets). The user can edit the split that the
 * server proposes.
 */
export function useJarBudgeting({
  amount,
  currencyCode,
  isLoadBudget,
  getBudgets,
  setFooterButtonStatus,
  id = '',
}: SplitIncome) {
  const income = Number(amount)
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const {
    data: serverProposal,
    status,
    refetch,
    remove,
  } = useGetJarBudgetingAPI({
    accountProfileId,
    incomeAmount: income,
    currencyCode,
    transactionId: id,
  })

  const [selectedUnit, setSelectedUnit] = useState<SplitUnit>('AMOUNT')
  const [selectedLayout, setSelectedLayout] = useState<SplitLayout>('CARD')
  /** The split after the user's changes. Undefined until the user changes something. */
  const [typedParts, setTypedParts] = useState<readonly JarPart[]>()
  /** The jar that the user is editing, or an empty string. */
  const [selectedJar, setSelectedJar] = useState('')

  const proposedParts = createJarParts(serverProposal ?? [], income)
  const parts = applyTypedAmounts(proposedParts, typedParts ?? proposedParts)
  const totalError = findSplitTotalError(parts, income)

  const startFromProposal = useEffectEvent(() => {
    setTypedParts(undefined)
    return setTimeout(refetch, PROPOSAL_DELAY)
  })
  useEffect(() => {
    if (!isLoadBudget) return
    const timer = startFromProposal()
    return () => clearTimeout(timer)
  }, [isLoadBudget])

  // Another member may record a transaction while this step is visible. Update the balances, but
  // keep the amounts that the user has typed.
  const updateBalances = useTrailingDebounce(refetch, CHANGE_DELAY)
  useOnChange(useAppSelector(getTransactionChangeCount), () => {
    if (isLoadBudget) updateBalances()
  })

  const reportSplit = useEffectEvent(() =>
    getBudgets(
      parts.map(({ type, add }) => ({ type, amount: Number(add) })),
      totalError,
    ),
  )
  // biome-ignore lint/correctness/useExhaustiveDependencies: the split is derived from these values
  useEffect(() => reportSplit(), [serverProposal, income, typedParts])

  const pressDoneOnNumericKeyboard = () => {
    if (!selectedJar) return
    setSelectedJar('')
    setFooterButtonStatus('SHOW')
  }

  return {
    status,
    parts,
    totalError,
    selectedUnit,
    selectedLayout,
    selectedJar,

    onSwitchUnit(unit: SplitUnit) {
      pressDoneOnNumericKeyboard()
      setSelectedUnit(unit)
    },
    onSwitchLayout(layout: SplitLayout) {
      pressDoneOnNumericKeyboard()
      setSelectedLayout(layout)
    },
    /** Restores the split that the server proposed, and the initial layout and unit. */
    async onReset() {
      pressDoneOnNumericKeyboard()
      setSelectedUnit('AMOUNT')
      setSelectedLayout('CARD')
      setTypedParts(undefined)
      await remove()
      refetch()
    },
    onTouchInput(jar: string) {
      setSelectedJar(jar)
      setFooterButtonStatus('HIDE')
    },
    typeNumericKeyboard(key: string) {
      const keyPress = { key, unit: selectedUnit, income }
      setTypedParts((currentParts = proposedParts) =>
        applyKeyToJar(
          currentParts,
          currentParts.findIndex(({ type }) => type === selectedJar),
          keyPress,
        ),
      )
    },
    pressDoneOnNumericKeyboard,
  }
}

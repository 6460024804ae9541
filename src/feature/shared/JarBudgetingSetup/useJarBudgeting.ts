import { useEffect, useEffectEvent, useState } from 'react'
import {
  findTotalError,
  type JarPart,
  keepParts,
  readProposal,
  type SplitTotalError,
  type SplitUnit,
  typeIntoJar,
} from '@/core/money/jarSplit'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import type { JarShare } from '@/core/types/transaction'
import { useGetJarBudgetingAPI } from '@/data/jar/useGetJarBudgetingAPI'

export interface SplitIncome {
  /** The income, as a number or as text with "." before its decimals. */
  amount: number | string
  currencyCode: string
  /** The step is the one that is shown. Each time it comes up, it starts from what the server proposes. */
  isLoadBudget: boolean
  /** Is given the split and what is wrong with it after every change. */
  getBudgets: (budgets: readonly JarShare[], error: SplitTotalError | null) => void
  /** The keypad takes the place of the host's buttons. */
  setFooterButtonStatus: (status: 'SHOW' | 'HIDE') => void
  /** Of a recorded income, which keeps its split as long as its amount stays. */
  id?: string
}

export type SplitLayout = 'CARD' | 'TABLE'

/** The step has come to rest by then. */
const PROPOSAL_DELAY = 500

/** How an income is divided between the jars: as the server proposes it, until somebody types. */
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
    data: proposal,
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
  /** The split since somebody has typed into it, in whichever layout. */
  const [typedParts, setTypedParts] = useState<readonly JarPart[]>()
  /** The jar whose part is typed. */
  const [selectedJar, setSelectedJar] = useState('')

  const proposed = readProposal(proposal ?? [], income)
  const parts = keepParts(proposed, typedParts ?? proposed)
  const totalError = findTotalError(parts, income)

  const startFromProposal = useEffectEvent(() => {
    setTypedParts(undefined)
    return setTimeout(refetch, PROPOSAL_DELAY)
  })
  useEffect(() => {
    if (!isLoadBudget) return
    const timer = startFromProposal()
    return () => clearTimeout(timer)
  }, [isLoadBudget])

  const handBack = useEffectEvent(() =>
    getBudgets(
      parts.map(({ type, add }) => ({ type, amount: Number(add) })),
      totalError,
    ),
  )
  // biome-ignore lint/correctness/useExhaustiveDependencies: the split follows from these
  useEffect(() => handBack(), [proposal, income, typedParts])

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
    /** Back to what the server proposes, in the layout and the unit of the start. */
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
      const typing = { key, unit: selectedUnit, income }
      setTypedParts((before = proposed) =>
        typeIntoJar(
          before,
          before.findIndex(({ type }) => type === selectedJar),
          typing,
        ),
      )
    },
    pressDoneOnNumericKeyboard,
  }
}

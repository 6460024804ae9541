import { useState } from 'react'
import type { JarType } from '@/core/constants/categories'
import {
  applyKeyToEditedAmount,
  type EditedAmount,
  type EditedJar,
  formatEditedAmount,
  toBudgetJar,
} from './editedJar'
import type { JarEdits } from './useJarEdits'

/**
 * Gets and sets the amount of a jar that a screen edits. A jar has several amounts, such as its
 * budget and its warning limit.
 */
export interface JarAmountAccessor {
  read: (jar: EditedJar) => EditedAmount
  write: (jar: EditedJar, amount: EditedAmount) => EditedJar
}

interface ActiveJar {
  type: JarType
  before: EditedAmount
}

/** Manages the jar whose amount the user is editing with the numeric keypad. */
export function useJarAmountEditor(
  { jars, editJars, isUserNotInProfile }: JarEdits,
  { read, write }: JarAmountAccessor,
) {
  const [activeJar, setActiveJar] = useState<ActiveJar>()
  const jar = isUserNotInProfile ? undefined : jars?.find(({ type }) => type === activeJar?.type)

  const changeAmount = (getNewAmount: (jar: EditedJar) => EditedAmount) =>
    editJars((editedJar) =>
      editedJar.type === activeJar?.type ? write(editedJar, getNewAmount(editedJar)) : editedJar,
    )

  const startTyping = (selectedJar: EditedJar) => {
    // Convert the text that was typed for the previous jar to a number.
    editJars(toBudgetJar)
    setActiveJar({ type: selectedJar.type, before: read(selectedJar) })
  }
  const endTyping = () => {
    editJars(toBudgetJar)
    setActiveJar(undefined)
  }

  return {
    typedJar: jar?.type,
    typedText: jar && formatEditedAmount(read(jar)),
    startTyping,
    typeKey: (key: string) =>
      changeAmount((editedJar) => applyKeyToEditedAmount(read(editedJar), key)),
    endTyping,
    undoTyping() {
      if (!activeJar) return
      changeAmount(() => activeJar.before)
      endTyping()
    },
  }
}

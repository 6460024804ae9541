import { useState } from 'react'
import type { JarType } from '@/core/constants/categories'
import { type EditedAmount, type EditedJar, editedText, toJar, typeIntoAmount } from './editedJar'
import type { EditedJars } from './useEditedJars'

/** Reads and changes the amount that a screen edits. */
export interface JarAmount {
  read: (jar: EditedJar) => EditedAmount
  write: (jar: EditedJar, amount: EditedAmount) => EditedJar
}

interface ActiveJar {
  type: JarType
  /** The amount before the user edited it. */
  before: EditedAmount
}

/** Lets the user edit the amount of one jar with the keypad. */
export function useTypedJar(
  { jars, editJars, isUserNotInProfile }: EditedJars,
  { read, write }: JarAmount,
) {
  const [activeJar, setActiveJar] = useState<ActiveJar>()
  const jar = isUserNotInProfile ? undefined : jars?.find(({ type }) => type === activeJar?.type)

  const changeAmount = (getNewAmount: (jar: EditedJar) => EditedAmount) =>
    editJars((editedJar) =>
      editedJar.type === activeJar?.type ? write(editedJar, getNewAmount(editedJar)) : editedJar,
    )

  const startTyping = (selectedJar: EditedJar) => {
    // Convert the text that was typed for the previous jar to a number.
    editJars(toJar)
    setActiveJar({ type: selectedJar.type, before: read(selectedJar) })
  }
  const endTyping = () => {
    editJars(toJar)
    setActiveJar(undefined)
  }

  return {
    typedJar: jar?.type,
    typedText: jar && editedText(read(jar)),
    startTyping,
    typeKey: (key: string) => changeAmount((editedJar) => typeIntoAmount(read(editedJar), key)),
    endTyping,
    undoTyping() {
      if (!activeJar) return
      changeAmount(() => activeJar.before)
      endTyping()
    },
  }
}

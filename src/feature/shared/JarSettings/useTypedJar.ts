import { useState } from 'react'
import type { JarType } from '@/core/constants/categories'
import { type EditedAmount, type EditedJar, editedText, toJar, typeIntoAmount } from './editedJar'
import type { EditedJars } from './useEditedJars'

/** Which of a jar's amounts a screen is about. */
export interface JarAmount {
  read: (jar: EditedJar) => EditedAmount
  write: (jar: EditedJar, amount: EditedAmount) => EditedJar
}

interface TypedJar {
  type: JarType
  /** Its amount when it was tapped. */
  before: EditedAmount
}

/** The jar whose amount is typed on the keypad. */
export function useTypedJar(
  { jars, editJars, isUserNotInProfile }: EditedJars,
  { read, write }: JarAmount,
) {
  const [typed, setTyped] = useState<TypedJar>()
  const jar = isUserNotInProfile ? undefined : jars?.find(({ type }) => type === typed?.type)

  const change = (amountOf: (jar: EditedJar) => EditedAmount) =>
    editJars((one) => (one.type === typed?.type ? write(one, amountOf(one)) : one))

  const startTyping = (tapped: EditedJar) => {
    // The next key starts a new amount, also in a jar that was typed into before.
    editJars(toJar)
    setTyped({ type: tapped.type, before: read(tapped) })
  }
  const endTyping = () => {
    editJars(toJar)
    setTyped(undefined)
  }

  return {
    typedJar: jar?.type,
    typedText: jar && editedText(read(jar)),
    startTyping,
    typeKey: (key: string) => change((one) => typeIntoAmount(read(one), key)),
    endTyping,
    undoTyping() {
      if (!typed) return
      change(() => typed.before)
      endTyping()
    },
  }
}

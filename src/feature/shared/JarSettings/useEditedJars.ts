import { useState } from 'react'
import { useRole } from '@/core/session/useRole'
import type { BudgetJar } from '@/core/types/jar'
import { deepEqual } from '@/core/utils/deepEqual'
import { useGetBudgetJarsByAccountProfileIdAPI } from '@/data/jar/useGetBudgetJarsByAccountProfileIdAPI'
import { useJarAPI } from '@/data/jar/useJarAPI'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { type EditedJar, toJar } from './editedJar'

interface Edits {
  /** The server's list that was changed: another one takes the place of the edits. */
  of: readonly BudgetJar[]
  jars: readonly EditedJar[]
}

/** The selected profile's jars as a settings screen changes them, until it saves them all at once. */
export function useEditedJars() {
  const { data: serverJars, isError, refetch } = useGetBudgetJarsByAccountProfileIdAPI()
  const { updateBudgetJars } = useJarAPI()
  const { isUserNotInProfile } = useRole()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  const [edits, setEdits] = useState<Edits>()
  const isEdited = edits?.of === serverJars && !isUserNotInProfile
  const jars: readonly EditedJar[] | undefined = isEdited ? edits?.jars : serverJars

  /** Starts a change; who is no longer in the profile is told so instead. */
  const asMember = (change: () => void) => {
    if (isUserNotInProfile) openLeavedRemovedModal()
    else change()
  }
  const editJars = (change: (jar: EditedJar) => EditedJar) =>
    setEdits((current) => {
      if (!serverJars) return current
      const before = current?.of === serverJars ? current.jars : serverJars
      return { of: serverJars, jars: before.map(change) }
    })

  return {
    /** Nothing until the server has answered. */
    jars,
    hasFailed: isError && !serverJars,
    onRetry: () => refetch(),
    isChanged: !deepEqual(jars?.map(toJar), serverJars?.map(toJar)),
    isUserNotInProfile,
    asMember,
    editJars,
    dropEdits: () => setEdits(undefined),

    /** A failure is reported by then. */
    saveJars(outcome?: Parameters<typeof updateBudgetJars.mutate>[1]) {
      if (jars) updateBudgetJars.mutate({ budgetJars: jars.map(toJar) }, outcome)
    },
  }
}

export type EditedJars = ReturnType<typeof useEditedJars>

import { useState } from 'react'
import { useRole } from '@/core/session/useRole'
import { deepEqual } from '@/core/utils/deepEqual'
import { useServerChanges } from '@/data/dashboard/useServerChanges'
import { useGetBudgetJarsByAccountProfileIdAPI } from '@/data/jar/useGetBudgetJarsByAccountProfileIdAPI'
import { useJarAPI } from '@/data/jar/useJarAPI'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { type EditedJar, toJar } from './editedJar'

type Outcome = Parameters<ReturnType<typeof useJarAPI>['updateBudgetJars']['mutate']>[1]

/** Of the same profile, and with amounts in the same currency. */
const isSameJar = (one: EditedJar, other: EditedJar) =>
  one.type === other.type &&
  one.accountProfileId === other.accountProfileId &&
  one.currency === other.currency

/**
 * The selected profile's jars as a settings screen changes them, until it saves them all at once. They
 * follow what others record and set; only a jar that is being changed stays as it was shown.
 */
export function useEditedJars() {
  const jarQuery = useGetBudgetJarsByAccountProfileIdAPI()
  const { data: serverJars, isError, refetch } = jarQuery
  useServerChanges(refetch, jarQuery)
  const { updateBudgetJars } = useJarAPI()
  const { isUserNotInProfile } = useRole()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  const [edits, setEdits] = useState<readonly EditedJar[]>([])
  const serverJarLike = (jar: EditedJar) => serverJars?.find((one) => isSameJar(one, jar))
  const withEdits = (changed: readonly EditedJar[]) =>
    serverJars?.map((jar) => changed.find((edit) => isSameJar(edit, jar)) ?? jar)
  const jars: readonly EditedJar[] | undefined = isUserNotInProfile ? serverJars : withEdits(edits)

  /** Starts a change; who is no longer in the profile is told so instead. */
  const asMember = (change: () => void) => {
    if (isUserNotInProfile) openLeavedRemovedModal()
    else change()
  }
  const editJars = (change: (jar: EditedJar) => EditedJar) =>
    setEdits((current) =>
      (withEdits(current) ?? []).map(change).filter((jar) => !deepEqual(jar, serverJarLike(jar))),
    )

  return {
    /** Nothing until the server has answered. */
    jars,
    hasFailed: isError && !serverJars,
    onRetry: () => refetch(),
    isChanged: !deepEqual(jars?.map(toJar), serverJars?.map(toJar)),
    /** Those that the person has changed. */
    edits,
    isUserNotInProfile,
    asMember,
    editJars,
    dropEdits: () => setEdits([]),

    /** A failure is reported by then. */
    saveJars(outcome?: Outcome) {
      if (!jars) return
      const budgetJars = jars.map(toJar)
      const isSaved = (edit: EditedJar) => budgetJars.some((jar) => deepEqual(jar, toJar(edit)))
      updateBudgetJars.mutate(
        { budgetJars },
        {
          ...outcome,
          onSuccess(...answer) {
            // The list has been loaded anew. A jar that had changed meanwhile was not overwritten. What was
            // typed since stays: after a while the screen can be used again.
            setEdits((current) => current.filter((edit) => !isSaved(edit)))
            outcome?.onSuccess?.(...answer)
          },
        },
      )
    },
  }
}

export type EditedJars = ReturnType<typeof useEditedJars>

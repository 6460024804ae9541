import { useState } from 'react'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import type { BudgetJar } from '@/core/types/jar'
import { deepEqual } from '@/core/utils/deepEqual'
import { useServerChanges } from '@/data/dashboard/useServerChanges'
import { findJarChanges, type JarField, type JarFields, toJarFields } from '@/data/jar/jarFields'
import { useGetBudgetJarsByAccountProfileIdAPI } from '@/data/jar/useGetBudgetJarsByAccountProfileIdAPI'
import { useJarAPI } from '@/data/jar/useJarAPI'
import { useTried } from '@/data/shared/sendChange'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { type EditedJar, toJar } from './editedJar'

type Outcome = Parameters<ReturnType<typeof useJarAPI>['updateBudgetJars']['mutate']>[1]

/** Of the same profile, and with amounts in the same currency. */
const isSameJar = (one: EditedJar, other: EditedJar) =>
  one.type === other.type &&
  one.accountProfileId === other.accountProfileId &&
  one.currency === other.currency

interface Edit {
  jar: EditedJar
  /** As it was when the person began to change it. */
  read: BudgetJar
}

/**
 * The selected profile's jars as a settings screen changes some of their fields, until it saves them all at once.
 * They follow what others record and set; only a jar that is being changed stays as it was shown.
 */
export function useEditedJars(shown: readonly JarField[]) {
  const jarQuery = useGetBudgetJarsByAccountProfileIdAPI()
  const { data: serverJars, isError, refetch } = jarQuery
  useServerChanges(refetch, jarQuery)
  const { updateBudgetJars } = useJarAPI()
  const { isUserNotInProfile } = useRole()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  const [edits, setEdits] = useState<readonly Edit[]>([])
  /** What was saved here and not answered yet. */
  const [sent, setSent] = useState<readonly JarFields[]>([])
  const tried = useTried<JarFields>(`jars/${useAppSelector(getSelectedAccountProfileId)}`)

  const editOf = (jar: BudgetJar, among = edits) => among.find((edit) => isSameJar(edit.jar, jar))
  const jars: readonly EditedJar[] | undefined = isUserNotInProfile
    ? serverJars
    : serverJars?.map((jar) => editOf(jar)?.jar ?? jar)
  const read = (serverJars ?? []).map((jar) => editOf(jar)?.read ?? jar)
  const before = [toJarFields(read, shown), ...sent]
  const wanted = toJarFields((jars ?? []).map(toJar), shown)
  const changes = findJarChanges(wanted, [...before, ...tried])

  /** Starts a change; who is no longer in the profile is told so instead. */
  const asMember = (change: () => void) => {
    if (isUserNotInProfile) openLeavedRemovedModal()
    else change()
  }
  const editJars = (change: (jar: EditedJar) => EditedJar) =>
    setEdits((current) =>
      (serverJars ?? []).flatMap((present) => {
        const edit = editOf(present, current) ?? { jar: present, read: present }
        const jar = change(edit.jar)
        return deepEqual(jar, present) ? [] : { ...edit, jar }
      }),
    )

  return {
    /** Nothing until the server has answered. */
    jars,
    hasFailed: isError && !serverJars,
    onRetry: () => refetch(),
    isChanged: Object.keys(changes).length > 0,
    /** Those that the person has changed. */
    edits: edits.map(({ jar }) => jar),
    isUserNotInProfile,
    asMember,
    editJars,
    dropEdits: () => setEdits([]),

    /** A failure is reported by then. */
    saveJars(outcome?: Outcome) {
      if (!jars) return
      const budgetJars = jars.map(toJar)
      const isSaved = (edit: Edit) => budgetJars.some((jar) => deepEqual(jar, toJar(edit.jar)))
      setSent((others) => [...others, changes])
      updateBudgetJars.mutate(
        { budgetJars, shown, before },
        {
          ...outcome,
          onSuccess(...answer) {
            // The list has been loaded anew. A jar that had changed meanwhile was not overwritten. What was
            // typed since stays: after a while the screen can be used again.
            setSent([])
            setEdits((current) => current.filter((edit) => !isSaved(edit)))
            outcome?.onSuccess?.(...answer)
          },
        },
      )
    },
  }
}

export type EditedJars = ReturnType<typeof useEditedJars>

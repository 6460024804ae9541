import { useState } from 'react'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import type { BudgetJar } from '@/core/types/jar'
import { deepEqual } from '@/core/utils/deepEqual'
import { useServerChangeListener } from '@/data/dashboard/useServerChangeListener'
import { type JarField, type JarFields, toJarFields } from '@/data/jar/jarFields'
import { useGetBudgetJarsByAccountProfileIdAPI } from '@/data/jar/useGetBudgetJarsByAccountProfileIdAPI'
import { useJarAPI } from '@/data/jar/useJarAPI'
import { findDifferences } from '@/data/shared/findDifferences'
import { usePendingFields } from '@/data/shared/sendEdit'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { type EditedJar, toBudgetJar } from './editedJar'

type SaveCallbacks = Parameters<ReturnType<typeof useJarAPI>['updateBudgetJars']['mutate']>[1]

/** Jars are the same only if their amounts have the same currency, too. */
const isSameJar = (jar: EditedJar, otherJar: EditedJar) =>
  jar.type === otherJar.type &&
  jar.accountProfileId === otherJar.accountProfileId &&
  jar.currency === otherJar.currency

interface JarEdit {
  jar: EditedJar
  /** The jar before the user changed it. */
  read: BudgetJar
}

/**
 * Manages the changes to a profile's jars until the user saves them all at once. The other jars
 * stay up to date with the server. `editedFields` are the fields that the screen can change.
 */
export function useJarEdits(editedFields: readonly JarField[]) {
  const jarQuery = useGetBudgetJarsByAccountProfileIdAPI()
  const { data: serverJars, isError, refetch } = jarQuery
  useServerChangeListener(refetch, jarQuery)
  const { updateBudgetJars } = useJarAPI()
  const { isUserNotInProfile } = useRole()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  const [edits, setEdits] = useState<readonly JarEdit[]>([])
  const pendingFields = usePendingFields<JarFields>(
    `jars/${useAppSelector(getSelectedAccountProfileId)}`,
  )

  const findEdit = (jar: BudgetJar, currentEdits = edits) =>
    currentEdits.find((edit) => isSameJar(edit.jar, jar))
  const jars: readonly EditedJar[] | undefined = isUserNotInProfile
    ? serverJars
    : serverJars?.map((jar) => findEdit(jar)?.jar ?? jar)
  const originalJars = (serverJars ?? []).map((jar) => findEdit(jar)?.read ?? jar)
  const originalFields = toJarFields(originalJars, editedFields)
  const currentFields = toJarFields((jars ?? []).map(toBudgetJar), editedFields)
  // A pending edit may still reach the server, so restoring the old value is a change, too.
  const changes = findDifferences(currentFields, [originalFields, ...pendingFields])

  /** Runs an action, or shows a notice instead if the user has left the profile. */
  const runIfMember = (action: () => void) => {
    if (isUserNotInProfile) openLeavedRemovedModal()
    else action()
  }
  const editJars = (change: (jar: EditedJar) => EditedJar) =>
    setEdits((current) =>
      (serverJars ?? []).flatMap((serverJar) => {
        const edit = findEdit(serverJar, current) ?? { jar: serverJar, read: serverJar }
        const jar = change(edit.jar)
        return deepEqual(jar, serverJar) ? [] : { ...edit, jar }
      }),
    )

  return {
    /** Undefined until the jars are loaded. */
    jars,
    hasFailed: isError && !serverJars,
    onRetry: () => refetch(),
    isChanged: Object.keys(changes).length > 0,
    /** The jars that the user has changed. */
    edits: edits.map(({ jar }) => jar),
    isUserNotInProfile,
    runIfMember,
    editJars,
    discardEdits: () => setEdits([]),

    /** Sends the changes to the server. Reports failures itself. */
    saveJars(callbacks?: SaveCallbacks) {
      if (!jars) return
      const budgetJars = jars.map(toBudgetJar)
      const isSaved = (edit: JarEdit) =>
        budgetJars.some((jar) => deepEqual(jar, toBudgetJar(edit.jar)))
      updateBudgetJars.mutate(
        { budgetJars, shown: editedFields, read: originalFields },
        {
          ...callbacks,
          onSuccess(...results) {
            // The new jars are loaded, so the saved edits are obsolete. Keep newer ones: if saving
            // takes long, the user can continue to edit the jars.
            setEdits((current) => current.filter((edit) => !isSaved(edit)))
            callbacks?.onSuccess?.(...results)
          },
        },
      )
    },
  }
}

export type JarEdits = ReturnType<typeof useJarEdits>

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
import { pickDifferentFields } from '@/data/shared/pickDifferentFields'
import { usePendingFields } from '@/data/shared/sendEdit'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { type EditedJar, toBudgetJar } from './editedJar'

type SaveCallbacks = Parameters<ReturnType<typeof useJarAPI>['updateBudgetJars']['mutate']>[1]

/**
 * Also compares the currencies, because an edited amount is wrong after the currency has changed.
 */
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
 * Collects the user's changes to the jars until the user saves them all at once. Jars without
 * changes stay up to date with the server. `editedFields` are the fields that the screen can
 * change.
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
  // Compare with the pending edits too. If the user restores the old value, that is also a change,
  // because the pending edit may still reach the server.
  const changes = pickDifferentFields(currentFields, [originalFields, ...pendingFields])

  /** Runs an action. If the user has left the profile, shows a notice instead. */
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
    jars,
    hasFailed: isError && !serverJars,
    onRetry: () => refetch(),
    isChanged: Object.keys(changes).length > 0,
    edits: edits.map(({ jar }) => jar),
    isUserNotInProfile,
    runIfMember,
    editJars,
    discardEdits: () => setEdits([]),

    /** Sends the changes to the server. If this fails, the user sees an error. */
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
            // The saved jars have been loaded, so remove the edits that they contain. Keep the
            // edits that the user has made while the jars were being saved.
            setEdits((current) => current.filter((edit) => !isSaved(edit)))
            callbacks?.onSuccess?.(...results)
          },
        },
      )
    },
  }
}

export type JarEdits = ReturnType<typeof useJarEdits>

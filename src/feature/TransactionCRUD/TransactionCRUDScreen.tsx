/*
 * Reads the route's params, adapts them to the selected profile and renders the form steps with a
 * matching header title. The outer component only derives the params and a key; the inner one
 * holds the form's state, so changing the key discards it.
 */
import { useSetHeaderOptions } from '@/components/AppHeader/useSetHeaderOptions'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import type { TransactionFormParams } from '@/core/navigation/routeParams'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useBackPress } from '@/core/platform/useBackPress'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { TransactionFormSteps } from '@/feature/TransactionCRUD/widget/TransactionFormSteps'
import { getTransactionType, replaceUnsupportedTransactionType } from './formSteps'
import { useTransactionCRUD } from './useTransactionCRUD'

/** Screen that adds a transaction. Phones also use it to edit transactions. */
export function TransactionCRUDScreen() {
  const profileType = useAppSelector(getSelectedAccountProfile)?.profileType
  // Done before the key is built, so the key and the form both use the replaced type.
  const params = replaceUnsupportedTransactionType(
    useRouteParams<'TRANSACTION_CRUD'>(),
    profileType === 'GROUP',
  )
  // When adding, both are empty, so the key ends in two slashes.
  const { id = '', editTransactionType = '' } = params
  // Resets the form when the chat opens a different one, or when the user selects another profile.
  const formKey = [profileType, getTransactionType(params), id, editTransactionType].join('/')
  return <FormScreen key={formKey} {...params} />
}

function FormScreen(params: TransactionFormParams) {
  const form = useTransactionCRUD(params)
  useSetHeaderOptions({ title: form.label })
  // From a later step, a back press returns to the previous step instead of leaving the screen.
  useBackPress(form.currentStep > 0, form.onPrevStep)

  return (
    <SafeAreaViewProvider insetsBottom>
      <TransactionFormSteps form={form} />
    </SafeAreaViewProvider>
  )
}

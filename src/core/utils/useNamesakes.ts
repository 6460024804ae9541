import { useAppSelector } from '@/core/store/hooks'
import { getNamesakeEmails } from '@/core/store/selectors/accountProfile'
import { addEmailsToNamesakes } from './namesakes'

/** Helps to tell apart members of the selected profile who have the same name. */
export function useNamesakes() {
  const namesakes = useAppSelector(getNamesakeEmails)
  const hasNamesakes = Object.keys(namesakes).length > 0
  return {
    hasNamesakes,
    /** Adds the email address to the names in a record that several members have. */
    addEmailsToNamesakes: <Value>(record: Value) =>
      hasNamesakes ? addEmailsToNamesakes(record, namesakes) : record,
  }
}

import { useAppSelector } from '@/core/store/hooks'
import { getNamesakeEmails } from '@/core/store/selectors/accountProfile'
import { addEmailsToNamesakes } from './namesakes'

/** Helps users to distinguish members of the selected profile who have the same name. */
export function useNamesakes() {
  const namesakes = useAppSelector(getNamesakeEmails)
  const hasNamesakes = Object.keys(namesakes).length > 0
  return {
    hasNamesakes,
    /** Adds email addresses to the names in a record, but only to names that several members have. */
    addEmailsToNamesakes: <Value>(record: Value) =>
      hasNamesakes ? addEmailsToNamesakes(record, namesakes) : record,
  }
}

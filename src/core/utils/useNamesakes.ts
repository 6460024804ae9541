import { useAppSelector } from '@/core/store/hooks'
import { getNamesakes } from '@/core/store/selectors/accountProfile'
import { addAddresses } from './namesakes'

/** Helps to tell apart members of the selected profile who have the same name. */
export function useNamesakes() {
  const namesakes = useAppSelector(getNamesakes)
  const hasNamesakes = Object.keys(namesakes).length > 0
  return {
    hasNamesakes,
    /** Adds the email address to the names in a record that several members have. */
    addAddresses: <Value>(record: Value) =>
      hasNamesakes ? addAddresses(record, namesakes) : record,
  }
}

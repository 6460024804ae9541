/*
 * Binds `convertRecordsToMessages` to the user, the profile and the date format of the present
 * render, so that callers pass only records.
 */
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatRecord } from '@/data/chat/chatRecord'
import { convertRecordsToMessages } from './convertRecordsToMessages'

/** Returns a function that converts server records to messages for the signed-in user. */
export function useConvertRecords() {
  const user = useAppSelector(getUserInfo)
  const profile = useAppSelector(getSelectedAccountProfile)
  const { dateFormatter: formatDate } = useTranslate()

  // The values are those of the render that made this function. One kept from an earlier render
  // still converts for the earlier profile.
  return (records?: readonly (ChatRecord | null)[] | null) =>
    convertRecordsToMessages(records, { user, profile, formatDate })
}

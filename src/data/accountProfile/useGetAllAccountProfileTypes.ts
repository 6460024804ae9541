import { useQuery } from '@tanstack/react-query'
import { castToRecord } from '@/core/server/castToRecord'
import { client } from '@/core/server/client'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ProfileType } from '@/core/types/accountProfile'
import { reportFailure } from '@/data/shared/reportFailure'
import { AccountProfileQueryKeys } from './AccountProfileQueryKeys'
import { GET_ACCOUNT_PROFILE_TYPES } from './documents'

/** A type of profile that the user can add, such as a family profile. */
export interface ProfileTypeOffer {
  _id: string
  code: ProfileType
  name: string
  description: string
  features: string[]
}

/** Loads the types of profiles that the user can add. */
export function useGetAllAccountProfileTypes() {
  const { language } = useTranslate().i18n
  return useQuery({
    queryKey: AccountProfileQueryKeys.allAccountProfileTypes(language),
    queryFn: async () => {
      const { getAccountProfileTypes } = await client.request(GET_ACCOUNT_PROFILE_TYPES, {
        language,
      })
      return castToRecord<ProfileTypeOffer[]>(getAccountProfileTypes ?? [])
    },
    staleTime: Number.POSITIVE_INFINITY,
    retry: 1,
    meta: { onError: (error) => reportFailure('useGetAllAccountProfileTypes', error) },
  })
}

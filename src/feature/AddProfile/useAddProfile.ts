import { useState } from 'react'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getAccountProfiles, getCurrentIndexProfile } from '@/core/store/selectors/accountProfile'
import { setCurrentIndexProfile } from '@/core/store/slices/accountProfile'
import { useSingleRun } from '@/core/utils/useSingleRun'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'
import { useGetAllAccountProfileTypes } from '@/data/accountProfile/useGetAllAccountProfileTypes'

/** The card that is chosen before the person chooses. */
const FIRST_CHOICE = 1

export function useAddProfile() {
  const { isSelectProfile = false } = useRouteParams<'ADD_PROFILE'>()
  const dispatch = useAppDispatch()
  const savedIndex = useAppSelector(getCurrentIndexProfile)
  const accountProfiles = useAppSelector(getAccountProfiles)
  const { data, isFetching, refetch } = useGetAllAccountProfileTypes()
  const { addNewPremiumProfile, createAccountProfileAndDefaultPinPage, navigateCongratulation } =
    useAccountProfileAPI()

  const [selectedIndexProfile, setSelectedIndexProfile] = useState(
    (isSelectProfile ? savedIndex : null) ?? FIRST_CHOICE,
  )
  const selectedType = data?.[selectedIndexProfile]

  // Asked when the screen opens: the new profile is in the list before the next screen has come, and
  // the button must not lock then. Who makes a first profile has none, also when that changes the stack.
  const [hasPersonal] = useState(
    () => !isSelectProfile && accountProfiles.some(({ profileType }) => profileType === 'PERSONAL'),
  )

  const selectCard = (index: number) => {
    setSelectedIndexProfile(index)
    if (isSelectProfile) dispatch(setCurrentIndexProfile(index))
  }

  async function addPersonalProfile() {
    const profileId = await createAccountProfileAndDefaultPinPage()
    if (profileId) await navigateCongratulation(profileId, isSelectProfile)
  }

  const submit = useSingleRun(async () => {
    if (!selectedType) return
    const { code } = selectedType
    if (code === 'PERSONAL') await addPersonalProfile()
    else await addNewPremiumProfile(code, isSelectProfile)
    dispatch(setCurrentIndexProfile(null))
  })

  return {
    data,
    isFetching,
    refetch,
    selectedIndexProfile,
    selectCard,
    features: selectedType?.features ?? [],
    disableAddProfileBtn: selectedType?.code === 'PERSONAL' && hasPersonal,
    isSelectProfile,
    submit,
  }
}

/*
 * Holds the state and actions of the screen where a user picks a profile type and adds a profile
 * of it. The selected index points into the loaded offers, and the chosen offer decides the
 * features, the state of the button and what submit creates. With isSelectProfile the index is
 * also kept in the store, so that the choice survives a remount.
 */
import { useState } from 'react'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getAccountProfiles, getCurrentIndexProfile } from '@/core/store/selectors/accountProfile'
import { setCurrentIndexProfile } from '@/core/store/slices/accountProfile'
import { useSingleRun } from '@/core/utils/useSingleRun'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'
import { useGetAllAccountProfileTypes } from '@/data/accountProfile/useGetAllAccountProfileTypes'
import { useRetryWhenReachable } from '@/data/shared/useRetryWhenReachable'

/**
 * Zero-based, so this is the second card.
 */
const PRESELECTED_INDEX = 1

export function useAddProfile() {
  const { isSelectProfile = false } = useRouteParams<'ADD_PROFILE'>()
  const dispatch = useAppDispatch()
  const savedIndex = useAppSelector(getCurrentIndexProfile)
  const accountProfiles = useAppSelector(getAccountProfiles)
  const { data, error, isFetching, refetch } = useGetAllAccountProfileTypes()
  useRetryWhenReachable({ error, isFetching }, refetch)
  const { addNewPremiumProfile, createAccountProfileAndDefaultPinPage, navigateCongratulation } =
    useAccountProfileAPI()

  // The saved index counts only with isSelectProfile. Because of ??, a saved 0 stays 0, while null
  // gives 1.
  const [selectedIndexProfile, setSelectedIndexProfile] = useState(
    (isSelectProfile ? savedIndex : null) ?? PRESELECTED_INDEX,
  )
  // Undefined while the offers are loading or if the index lies past their end. Features are then
  // empty and submit does nothing.
  const selectedType = data?.[selectedIndexProfile]

  // Users can have only one personal profile. Check this only when the screen opens: otherwise, the
  // button would be disabled as soon as the new profile exists. Skip the check for a user's first
  // profile, because the screen can then be mounted twice.
  const [hasPersonal] = useState(
    () => !isSelectProfile && accountProfiles.some(({ profileType }) => profileType === 'PERSONAL'),
  )

  const selectCard = (index: number) => {
    setSelectedIndexProfile(index)
    if (isSelectProfile) dispatch(setCurrentIndexProfile(index))
  }

  // Without a profile id the congratulation is skipped and the user stays here.
  async function addPersonalProfile() {
    const profileId = await createAccountProfileAndDefaultPinPage()
    if (profileId) await navigateCongratulation(profileId, isSelectProfile)
  }

  const submit = useSingleRun(async () => {
    if (!selectedType) return
    const { code } = selectedType
    if (code === 'PERSONAL') await addPersonalProfile()
    else await addNewPremiumProfile(code, isSelectProfile)
    // Clears the saved choice after either branch, so the next visit starts at PRESELECTED_INDEX
    // again. An exception above skips this.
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

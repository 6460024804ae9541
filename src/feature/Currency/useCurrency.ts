/*
 * Holds the search text and the selected currency, and saves the selection as the profile's main
 * currency. Saving first builds the full currency list for the type of profile, then waits for the
 * request, and only then navigates or confirms. The next step depends on whether the screen is
 * part of selecting a profile and whether the profile had a main currency before.
 */
import { useDeferredValue, useState } from 'react'
import { useSetHeaderOptions } from '@/components/AppHeader/useSetHeaderOptions'
import { showToast } from '@/components/ToastMessage/showToast'
import { CURRENCIES, DeviceScale } from '@/core/constants'
import { goBack, reset } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { setWillShowProfileListModal } from '@/core/store/slices/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import { runAfterInteractions } from '@/core/utils/runAfterInteractions'
import { removeAccents } from '@/core/utils/text'
import { useFuzzySearch } from '@/core/utils/useFuzzySearch'
import { useSingleRun } from '@/core/utils/useSingleRun'
import { getNewProfileCurrencyCode } from '@/data/accountProfile/profileCurrencies'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'
import { getCurrentScreenKey, useCommonFunction } from '@/data/shared/useCommonFunction'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { listMainAndPopularCurrencies, replaceMainCurrency } from './profileCurrencies'

/**
 * An unknown or undefined code falls back to the first currency, so the result can always supply
 * an id.
 */
const findCurrency = (code?: string) =>
  CURRENCIES.find((currency) => currency.code === code) ?? CURRENCIES[0]

/** Provides the state of the screen that selects the profile's main currency. */
export function useCurrency() {
  const { t } = useTranslate()
  const dispatch = useAppDispatch()
  const { isSelectProfile = false, fromAuthStack = false } = useRouteParams<
    'CURRENCY' | 'MAIN_CURRENCY'
  >()
  const profile = useAppSelector(getSelectedAccountProfile)
  const defaultCurrency = useAppSelector(getDefaultCurrency)
  const { changeCurrencies } = useAccountProfileAPI()
  const { goBackAfterTimeOut } = useCommonFunction()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  useSetHeaderOptions({ title: t('currency.title') })

  // Runs on the first render only. A later change of the profile's main currency does not replace
  // what the user has selected.
  const [selectedIdCurrency, setSelectedIdCurrency] = useState(
    () => findCurrency(defaultCurrency?.code ?? getNewProfileCurrencyCode()).id,
  )
  const [searchText, setSearchText] = useState('')
  // Defers filtering the list, so that typing stays responsive.
  const pattern = removeAccents(useDeferredValue(searchText))
  const currenciesData = useFuzzySearch(CURRENCIES, pattern, ['code', 'name'])
  // Looks in the search result and not in all currencies, so a selection hidden by the search is
  // undefined here and cannot be saved.
  const checkedCurrency = currenciesData.find(({ id }) => id === selectedIdCurrency)

  const onPressCurrencyItem = (id: string) => {
    if (profile?.isUserNotInProfile) openLeavedRemovedModal()
    else setSelectedIdCurrency(id)
  }

  const onContinue = useSingleRun(async () => {
    if (!checkedCurrency || !profile) return
    const { code } = checkedCurrency
    const isOnDevice = profile.profileType === 'PERSONAL'

    // A personal profile gets the popular currencies plus the main one. For other profiles, the
    // currencies already in use must be passed on, or they would be lost.
    const currencies = isOnDevice
      ? listMainAndPopularCurrencies(code)
      : replaceMainCurrency(code, profile.currencies)
    // Must be read before the request, since it is compared with the key after it.
    const screen = getCurrentScreenKey()
    if (!(await changeCurrencies(profile, currencies))) return

    // Do nothing if the user has opened another screen during the request.
    if (getCurrentScreenKey() !== screen) return
    // The default currency is the value from before the request, so a first selection does not
    // count as a change.
    if (isSelectProfile) openHome()
    // When a guest has selected the first currency, the home screen opens automatically.
    else if (defaultCurrency) confirmChange(isOnDevice)
  })

  function openHome() {
    reset(MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB)
    if (!fromAuthStack) runAfterInteractions(() => dispatch(setWillShowProfileListModal(true)))
  }

  // On a phone, both kinds of profile return to the previous screen. A tablet stays on this
  // screen, and a server profile gets the toast.
  function confirmChange(isOnDevice: boolean) {
    if (!DeviceScale.isTablet()) {
      if (isOnDevice) goBackAfterTimeOut()
      else goBack()
    } else if (!isOnDevice) {
      showToast({ type: 'success', text1: t('toast.currencyUpdatedSuccess') })
    }
  }

  return {
    searchText,
    setSearchText,
    currenciesData,
    selectedIdCurrency,
    onPressCurrencyItem,
    isSelectProfile,
    defaultCurrency,
    /** False while a search hides the selected currency, or if the user has left the profile. */
    canContinue: Boolean(checkedCurrency) && !profile?.isUserNotInProfile,
    onContinue,
  }
}

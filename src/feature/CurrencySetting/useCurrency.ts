/*
 * Holds the selection of currencies in use and the search text, and saves the selection when the
 * user applies it. Adding and removing change only the local selection, which starts from the
 * profile's currencies. The two lists for the screen are the search result split by that
 * selection, whereas saving reads the selection itself, so a search cannot drop currencies.
 */
import { useDeferredValue, useState } from 'react'
import { showToast } from '@/components/ToastMessage/showToast'
import { CURRENCIES } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import { removeAccents } from '@/core/utils/text'
import { useFuzzySearch } from '@/core/utils/useFuzzySearch'
import { useSingleRun } from '@/core/utils/useSingleRun'
import { toProfileCurrencies } from '@/data/accountProfile/profileCurrencies'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'
import { getCurrentScreenKey, useCommonFunction } from '@/data/shared/useCommonFunction'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { useCurrencySelection } from '@/feature/shared/CurrencySelector/useCurrencySelection'

/** Returns the code and name to search for. The name is empty for an unknown code. */
const toSearchEntry = (code: string) =>
  CURRENCIES.find((currency) => currency.code === code) ?? { code, name: '' }

/** Provides the state of the screen that selects the profile's additional currencies. */
export function useCurrency() {
  const { t } = useTranslate()
  const profile = useAppSelector(getSelectedAccountProfile)
  const defaultCode = useAppSelector(getDefaultCurrency)?.code
  const { changeCurrencies } = useAccountProfileAPI()
  const { goBackAfterTimeOut } = useCommonFunction()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  const { chosen, others, select, deselect } = useCurrencySelection(
    (profile?.currencies ?? []).map(({ code }) => code),
  )

  const [searchText, setSearchText] = useState('')
  // Defers filtering the lists, so that typing stays responsive.
  const pattern = removeAccents(useDeferredValue(searchText))
  // Searches both groups at once. The two filters below then put each code found into exactly one
  // list.
  const found = useFuzzySearch([...chosen, ...others].map(toSearchEntry), pattern, ['code', 'name'])
  const usingCurrencyList = found.filter(({ code }) => chosen.includes(code))
  const otherCurrencyList = found.filter(({ code }) => !chosen.includes(code))

  // Without a profile this is false, so applying needs its own check for a missing profile.
  const hasLeftProfile = profile?.isUserNotInProfile === true

  const addCurrencyInUse = (code: string) => {
    if (hasLeftProfile) openLeavedRemovedModal()
    else select(code)
  }
  // A press on the main currency has no effect, because a profile must keep it in use.
  const removeCurrencyInUse = (code: string) => {
    if (hasLeftProfile) openLeavedRemovedModal()
    else if (code !== defaultCode) deselect(code)
  }

  const onApply = useSingleRun(async () => {
    if (!profile) return
    if (hasLeftProfile) return openLeavedRemovedModal()
    // Stops before the request, so an empty selection is never sent.
    if (chosen.length === 0) {
      return showToast({ type: 'error', text1: t('toast.plsSelectCurrency') })
    }
    // Keep the main currency in the list, even if another member has just changed it.
    const codes = defaultCode ? [...chosen, defaultCode] : chosen
    // Read before the request, so that going back later refers to the screen on which the user
    // applied the change.
    const screen = getCurrentScreenKey()
    // The main currency may occur twice in the codes: VND and EUR in use give VND, EUR, VND. The
    // saved list has VND once, in its first place. If saving fails, the screen stays open with the
    // selection intact.
    if (!(await changeCurrencies(profile, toProfileCurrencies(defaultCode, codes)))) return
    showToast({ type: 'success', text1: t('toast.currencyUpdatedSuccess') })
    await goBackAfterTimeOut(undefined, screen)
  })

  return {
    searchText,
    setSearchText,
    usingCurrencyList,
    otherCurrencyList,
    defaultCode,
    addCurrencyInUse,
    removeCurrencyInUse,
    onApply,
  }
}

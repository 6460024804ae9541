/*
 * Holds the title, icon and colour of a pin while they are edited, and saves them on request.
 * Whether the params carry `pinPageData` decides both where the starting values come from and
 * which API call `save` makes. The values live in local state until `onSave` runs, so typing or
 * picking stores nothing by itself.
 */
import { useState } from 'react'
import { showToast } from '@/components/ToastMessage/showToast'
import type { ColorKey } from '@/core/constants'
import type { PinPageParams } from '@/core/navigation/routeParams'
import { useAppSelector } from '@/core/store/hooks'
import { getNamedMembers } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import { pickRandom } from '@/core/utils/pickRandom'
import { useIsMounted } from '@/core/utils/useIsMounted'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { useSingleRun } from '@/core/utils/useSingleRun'
import { usePinPageAPI } from '@/data/pinPage/usePinPageAPI'
import { createPinTitle } from './createPinTitle'
import { colorList, iconList } from './pinAppearance'

/** Creates a new pin or edits an existing one. Calls `closeEditor` only after the pin is saved. */
export function usePinPage(params: PinPageParams, closeEditor: () => void) {
  const { pinPageData, screen, filters, sort } = params
  const translation = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol: money } = useMoneyFormat()
  const members = useAppSelector(getNamedMembers)
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const { createPinPage, updatePinPage } = usePinPageAPI()

  // The initialiser runs on the first render only, so the random pick isn't repeated and later
  // `params` don't reset the choice.
  const [selectedIcon, changeSelectedIcon] = useState(
    () => pinPageData?.iconName ?? pickRandom<string>(iconList),
  )
  const [selectedColor, changeSelectedColor] = useState(
    () => pinPageData?.color ?? pickRandom<ColorKey>(colorList),
  )
  // A saved title wins even when it is empty, because `??` replaces only null and undefined.
  const [pinPageTitle, setPinPageTitle] = useState(
    () => pinPageData?.title ?? createPinTitle(params, { ...translation, money, members, userId }),
  )
  const [loading, setLoading] = useState(false)
  const isMounted = useIsMounted()

  const save = () => {
    const appearance = { title: pinPageTitle, iconName: selectedIcon, color: selectedColor }
    if (pinPageData) return updatePinPage(pinPageData, appearance)
    // Without a screen there is nothing to pin; the `false` makes `onSave` stop before the toast.
    return screen ? createPinPage({ ...appearance, screen, filters: filters ?? [], sort }) : false
  }

  return {
    selectedIcon,
    changeSelectedIcon,
    selectedColor,
    changeSelectedColor,
    pinPageTitle,
    setPinPageTitle,
    loading,
    onSave: useSingleRun(async () => {
      setLoading(true)
      const isSaved = await save()
      setLoading(false)
      // An unsaved pin leaves the editor open with its values intact.
      if (!isSaved) return
      // The editor may have been left during the request; the toast is shown either way.
      if (isMounted.current) closeEditor()
      const text = pinPageData ? 'toast.pinnedPageUpdated' : 'toast.pinnedPage'
      showToast({ type: 'success', text1: translation.t(text) })
    }),
  }
}

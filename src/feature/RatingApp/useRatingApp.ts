import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { ModalProviderService } from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useGetAppRatingsByUserId } from '@/data/rating/useGetAppRatingsByUserId'
import { useRatingAppAPI } from '@/data/rating/useRatingAppAPI'
import { handleOpenEmail } from '@/data/support/handleOpenEmail'
import { openRatingInStore } from '@/data/support/openRatingInStore'

/** Lets the thanks be read before more is asked for. */
const PAUSE = 400

/** Who gives this or less is asked what is wrong, and everybody else to tell it in the store. */
const MIDDLING = 3

export function useRatingApp() {
  const { t } = useTranslate()
  const navigation = useNavigation()
  const { data: ratings = [] } = useGetAppRatingsByUserId()
  const { submitStartAPI } = useRatingAppAPI()
  const [star, setStar] = useState(0)
  const newest = ratings[0]?.ratingScore ?? 0

  /** A tablet's panel stays open. */
  const leave = () => {
    if (!DeviceScale.isTablet() && navigation.isFocused()) navigation.goBack()
  }

  function askForMore(score: number) {
    const isContent = score > MIDDLING
    const question = t(isContent ? 'ratingApp.rateOnStore' : 'ratingApp.sendFeedback')
    ModalProviderService.show({
      title: `${t('ratingApp.thankYou')} \n${question}`,
      titleTextStyle: { textAlign: 'center' },
      labelButtonNo: t('button.noLater'),
      labelButtonYes: t('button.yesDoIt'),
      onPressNo: leave,
      onPressYes: isContent ? openRatingInStore : () => handleOpenEmail('improvement'),
    })
  }

  const submitStar = () => {
    if (submitStartAPI.isPending) return
    submitStartAPI.mutate(
      { ratingScore: star },
      { onSuccess: () => setTimeout(() => askForMore(star), PAUSE) },
    )
  }

  return {
    /** What was picked wins over what was given before, also when that arrives later. */
    defaultRating: star || newest,
    onFinishRating: setStar,
    isChangedRating: star === 0 || star === newest,
    submitStar,
  }
}

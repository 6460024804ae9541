import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { ModalProviderService } from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useGetAppRatingsByUserId } from '@/data/rating/useGetAppRatingsByUserId'
import { useRatingAppAPI } from '@/data/rating/useRatingAppAPI'
import { handleOpenEmail } from '@/data/support/handleOpenEmail'
import { openRatingInStore } from '@/data/support/openRatingInStore'

/** Milliseconds before the question appears, so that the user can read the success message. */
const QUESTION_DELAY = 400

/**
 * For this rating or less, the app asks for feedback by email. Otherwise it asks for a store
 * review.
 */
const MAX_CRITICAL_RATING = 3

export function useRatingApp() {
  const { t } = useTranslate()
  const navigation = useNavigation()
  const { data: ratings = [] } = useGetAppRatingsByUserId()
  const { submitStartAPI } = useRatingAppAPI()
  const [star, setStar] = useState(0)
  const latestRating = ratings[0]?.ratingScore ?? 0

  /** On a tablet, the panel stays open. */
  const goBackOnPhone = () => {
    if (!DeviceScale.isTablet() && navigation.isFocused()) navigation.goBack()
  }

  function askForReviewOrFeedback(score: number) {
    const isSatisfied = score > MAX_CRITICAL_RATING
    const question = t(isSatisfied ? 'ratingApp.rateOnStore' : 'ratingApp.sendFeedback')
    ModalProviderService.show({
      title: `${t('ratingApp.thankYou')} \n${question}`,
      titleTextStyle: { textAlign: 'center' },
      labelButtonNo: t('button.noLater'),
      labelButtonYes: t('button.yesDoIt'),
      onPressNo: goBackOnPhone,
      onPressYes: isSatisfied ? openRatingInStore : () => handleOpenEmail('improvement'),
    })
  }

  const submitStar = () => {
    if (submitStartAPI.isPending) return
    submitStartAPI.mutate(
      { ratingScore: star },
      { onSuccess: () => setTimeout(() => askForReviewOrFeedback(star), QUESTION_DELAY) },
    )
  }

  return {
    /** The stars that the user has selected, or else the saved rating. */
    defaultRating: star || latestRating,
    onFinishRating: setStar,
    isChangedRating: star === 0 || star === latestRating,
    submitStar,
  }
}

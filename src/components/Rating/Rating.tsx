/*
 * Shows a row of stars that work as radio buttons. The rating is not stored here: a press passes
 * the star's number to `onFinishRating`, and the row changes once the caller passes a new
 * `defaultRating`.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { Touchable } from '@/components/Touchable/Touchable'
import { SPACING } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
import { useTranslate } from '@/core/translation/useTranslate'

interface RatingProps {
  numberStar?: number
  /** The current rating. The caller must store the new rating from `onFinishRating` and pass it here. */
  defaultRating?: number
  selectedStarImg?: ImageSourcePropType
  unselectedStarImg?: ImageSourcePropType
  /**
   * Receives a number from 1 to `numberStar`, never 0, so the user cannot clear a rating here. On
   * the web, the arrow keys of `RadioGroup` also click the star they move to, so one choice can
   * cause several calls.
   */
  onFinishRating?: (rating: number) => void
}

export function Rating({
  numberStar = 5,
  defaultRating = 0,
  selectedStarImg = RESOURCES.ICON.STAR_FULL,
  unselectedStarImg = RESOURCES.ICON.STAR_LINE,
  onFinishRating,
}: RatingProps) {
  const { t } = useTranslate()
  const ratings = Array.from({ length: numberStar }, (_, index) => index + 1)

  // A rating of 3 fills stars 1 to 3, but only star 3 is `checked`, since a radio group has one
  // selected option. With 0, no star is filled or checked.
  return (
    <RadioGroup label={t('screenName.rateOurApp')} style={styles.row}>
      {ratings.map((rating) => (
        <Touchable
          key={rating}
          accessibilityRole="radio"
          accessibilityLabel={t('control.star', { number: rating, total: numberStar })}
          accessibilityState={{ checked: rating === defaultRating }}
          hitSlop={{ top: 10, bottom: 10 }}
          onPress={() => onFinishRating?.(rating)}
        >
          <Image
            source={rating <= defaultRating ? selectedStarImg : unselectedStarImg}
            style={styles.star}
          />
        </Touchable>
      ))}
    </RadioGroup>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  star: {
    width: SPACING.SPACING_32,
    height: SPACING.SPACING_32,
    marginHorizontal: SPACING.SPACING_8,
  },
})

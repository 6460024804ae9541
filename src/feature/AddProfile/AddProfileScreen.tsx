/*
 * Shows the available profile types as cards and creates a profile of the selected type.
 * `useAddProfile` loads the types and holds the selection, while this screen only tracks whether
 * the page is scrolled. One index links the parts: pressing a card sets it, and the header, the
 * highlighted card and the color of the feature list follow it. Phones list the features of the
 * selected type below the cards, whereas tablets omit this list.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ActionBar } from '@/components/ActionBar/ActionBar'
import { Button } from '@/components/Button/Button'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Text } from '@/components/Text/Text'
import { COLUMN, DeviceScale, SPACING } from '@/core/constants'
import { goBack } from '@/core/navigation/navigationRef'
import { useTranslate } from '@/core/translation/useTranslate'
import { ProfileTypeCard } from '@/feature/AddProfile/widget/ProfileTypeCard'
import { CARD_GAP, getCardTheme, PAGE_MARGIN } from './cardThemes'
import { useAddProfile } from './useAddProfile'
import { FeatureItem } from './widget/FeatureItem'
import { Header } from './widget/Header'

/** Lets the user select a profile type and create a profile of this type. */
export function AddProfileScreen() {
  const { t } = useTranslate()
  // True as soon as the content has moved down at all: an offset of 0 gives false, an offset of 1
  // gives true. React skips the update when the value stays the same, so the frequent scroll
  // events do not each render the screen again.
  const [isScrolled, setIsScrolled] = useState(false)
  // `selectedIndexProfile` is a position in `data`, not an `_id`, so the cards must be rendered in
  // the order of `data`.
  const {
    data,
    isFetching,
    refetch,
    selectedIndexProfile,
    selectCard,
    features,
    disableAddProfileBtn,
    isSelectProfile,
    submit,
  } = useAddProfile()

  // The header stays in place in every state, so the user can go back during loading or after a
  // failure. Without data, `isFetching` chooses between the skeleton and the retry view. Once
  // there is data, it remains visible during a later fetch, because both other views require that
  // `data` is missing.
  return (
    <SafeAreaViewProvider>
      <Header
        index={selectedIndexProfile}
        isFixed={isScrolled}
        hideButton={isSelectProfile}
        onPress={goBack}
      />
      {!data && isFetching && <Skeleton.AddProfile />}
      {!data && !isFetching && <LoadFailure onRetry={refetch} />}
      {data && (
        <>
          <ScrollView
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
          >
            <RadioGroup label={t('addProfile.desc')} style={styles.cards}>
              {data.map((item, index) => (
                <ProfileTypeCard
                  key={item._id}
                  item={item}
                  index={index}
                  isSelected={index === selectedIndexProfile}
                  onPress={() => selectCard(index)}
                />
              ))}
            </RadioGroup>
            {!isTablet && (
              <View style={styles.features}>
                <Text type="h5">{t('addProfile.keyFeatures')}</Text>
                {features.map((feature) => (
                  <FeatureItem
                    key={feature}
                    item={feature}
                    color={getCardTheme(selectedIndexProfile).color}
                  />
                ))}
              </View>
            )}
          </ScrollView>
          <ActionBar>
            {disableAddProfileBtn && (
              <Text type="body1" centered accessibilityLiveRegion="polite" style={styles.notice}>
                {t('addProfile.youCanOnlyHave1FreeProfile')}
              </Text>
            )}
            <Button
              type={disableAddProfileBtn ? 'disabled' : 'default'}
              label={t('addProfile.title')}
              onPress={submit}
            />
          </ActionBar>
        </>
      )}
    </SafeAreaViewProvider>
  )
}

/**
 * Read once when the module loads, because the styles below need it at that moment. The component
 * can use it although it is declared further down, since it renders only later.
 */
const isTablet = DeviceScale.isTablet()

/**
 * Tablets keep the cards in one row, centered on the page. Phones let them wrap and start at the
 * top, to leave room for the features below. On a tablet, the spread of `false` adds no
 * properties, so the column limits apply only to phones.
 */
const styles = StyleSheet.create({
  content: {
    ...(!isTablet && COLUMN.PAGE_AND_MARGINS),
    flexGrow: 1,
    justifyContent: isTablet ? 'center' : 'flex-start',
    gap: SPACING.SPACING_24,
    padding: isTablet ? PAGE_MARGIN : SPACING.SPACING_16,
  },
  cards: {
    flexDirection: 'row',
    flexWrap: isTablet ? 'nowrap' : 'wrap',
    justifyContent: 'center',
    gap: CARD_GAP,
  },
  features: { gap: SPACING.SPACING_8 },
  notice: { marginTop: SPACING.SPACING_8 },
})

/*
 * Shows a failure, skeletons, or a search field above the groups of tutorials, depending on what
 * `useTutorials` returns. The hook holds the search text and the open groups, which it knows by
 * their position in `features`. Typing therefore changes both the list and the groups that are
 * open.
 */
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native'
import { Input } from '@/components/Input/Input'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Text } from '@/components/Text/Text'
import { COLORS, DeviceScale, normalize, SCALEHEIGHT, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useTutorials } from './useTutorials'
import { TutorialItemMemo } from './widget/TutorialItemMemo'

/** Lists the tutorials by type of profile, with a search. */
export function TutorialsScreen() {
  const { t } = useTranslate()
  const tutorials = useTutorials()

  // The early returns come after the hooks, which must run in the same order at each render. Once
  // there is data, neither return is taken, so a refetch leaves the list and the search field in
  // place.
  if (tutorials.hasFailed) {
    return (
      <View style={styles.screen}>
        <LoadFailure onRetry={tutorials.onRetry} />
      </View>
    )
  }
  if (tutorials.loading) {
    return (
      <View style={styles.screen}>
        {!isTablet && <Skeleton.SearchBar />}
        <Skeleton.TutorialItem />
      </View>
    )
  }
  // `keyboardShouldPersistTaps` lets the first tap on a group or card act while the keyboard is
  // open, and a drag closes the keyboard. Each group is keyed by name, so it keeps its component
  // when a search moves it, although `isExpand` goes by position. The message appears whenever
  // there are no groups, which includes an empty list without a search.
  return (
    <View style={styles.screen}>
      <View style={[styles.column, styles.search]}>
        <Input
          type="search"
          leftIcon="search"
          placeholder={t('home.search')}
          value={tutorials.searchText}
          onChangeText={tutorials.setSearchText}
          clearValue={() => tutorials.setSearchText('')}
          style={styles.field}
        />
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        onScrollBeginDrag={Keyboard.dismiss}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.column, styles.list]}
      >
        {tutorials.features.map((data, index) => (
          <TutorialItemMemo
            key={data.group}
            data={data}
            isExpand={tutorials.selectedGroupIndex.includes(index)}
            onExpand={tutorials.onChangeSelectedGroupIndex(index)}
          />
        ))}
        {tutorials.features.length === 0 && (
          <Text type="caption" bold centered color={COLORS.NEUTRAL60} style={styles.nothing}>
            {t('tutorial.message')}
          </Text>
        )}
      </ScrollView>
    </View>
  )
}

/**
 * Declared below the component, but set by the time it renders, because the module has been
 * evaluated by then.
 */
const isTablet = DeviceScale.isTablet()

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  column: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: normalize(640),
    paddingHorizontal: SPACING.SPACING_16,
  },
  search: { paddingVertical: SPACING.SPACING_16 },
  field: { marginBottom: 0 },
  list: { paddingBottom: SCALEHEIGHT(5) },
  nothing: { marginTop: SPACING.SPACING_24 },
})

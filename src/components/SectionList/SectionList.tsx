import {
  SectionList as PlatformSectionList,
  type SectionListProps as PlatformSectionListProps,
  RefreshControl,
  StyleSheet,
} from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { EmptyList } from './EmptyList'
import { ListFooter } from './ListFooter'
import { ListPlaceholder } from './ListPlaceholder'

interface SectionListProps<Row, Section> extends PlatformSectionListProps<Row, Section> {
  loading?: boolean
  /** More rows are on their way, under those that are there. */
  loadmore?: boolean
  onLoadMore?: () => void
  /** The text of the search that the rows are the result of. */
  searchWords?: string
}

/**
 * Some rows in sections, of any height. What the platform's list can do besides is told as it is told to
 * that one. Thousands of rows belong into a `SectionFlashList`.
 */
export function SectionList<Row, Section>({
  sections,
  loading = false,
  loadmore = false,
  refreshing = false,
  onRefresh,
  onLoadMore,
  searchWords,
  ...list
}: SectionListProps<Row, Section>) {
  if (loading && !loadmore) return <ListPlaceholder rows={10} />

  return (
    <PlatformSectionList
      sections={sections}
      stickySectionHeadersEnabled
      keyExtractor={(_, index) => String(index)}
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={<EmptyList searchWords={searchWords} />}
      ListFooterComponent={
        sections.length > 0 ? <ListFooter isLoading={loadmore} height={80} /> : undefined
      }
      contentContainerStyle={sections.length === 0 && styles.empty}
      onEndReached={onLoadMore}
      refreshControl={
        onRefresh && (
          <RefreshControl
            refreshing={refreshing === true}
            onRefresh={onRefresh}
            colors={[COLORS.PRIMARY50]}
            tintColor={COLORS.PRIMARY50}
          />
        )
      }
      {...list}
    />
  )
}

const styles = StyleSheet.create({ empty: { flexGrow: 1 } })

import {
  SectionList as PlatformSectionList,
  type SectionListProps as PlatformSectionListProps,
  RefreshControl,
  StyleSheet,
} from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { EmptyListMessage } from './EmptyListMessage'
import { ListFooter } from './ListFooter'
import { ListSkeleton } from './ListSkeleton'

interface SectionListProps<Row, Section> extends PlatformSectionListProps<Row, Section> {
  loading?: boolean
  /** Whether to show a loading indicator below the last row. */
  loadmore?: boolean
  onLoadMore?: () => void
  /** The search text, if the list shows search results. */
  searchWords?: string
}

/**
 * A list that groups its rows into sections. It accepts all props of React Native's `SectionList`. For
 * thousands of rows, use `SectionFlashList`.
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
  if (loading && !loadmore) return <ListSkeleton rows={10} />

  return (
    <PlatformSectionList
      sections={sections}
      stickySectionHeadersEnabled
      keyExtractor={(_, index) => String(index)}
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={<EmptyListMessage searchWords={searchWords} />}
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

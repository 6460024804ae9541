/*
 * Builds placeholders for single parts of a screen, such as a row, a heading or a group of pills.
 * They bring their own `Shimmer` and padding, so they can be placed one by one, unlike a layout
 * for a whole page. The two transaction placeholders share one row style, and so keep the same
 * height and bottom border. The pill groups differ just in their table of widths and their height,
 * and share one render function.
 */
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { Shimmer } from './Shimmer'
import { SkeletonBlock, SkeletonDisc, SkeletonTextLine } from './SkeletonBlock'

/**
 * The disc and the last line have fixed widths. The texts between them take the remaining room
 * through `flex: 1`, which pushes the last line to the end of the row.
 */
export const TransactionItemSkeleton = () => (
  <Shimmer style={styles.transaction}>
    <SkeletonDisc size={normalize(36)} />
    <View style={styles.texts}>
      <SkeletonTextLine width={normalize(140)} height={normalize(13)} />
      <SkeletonTextLine width={normalize(74)} height={normalize(10)} />
    </View>
    <SkeletonTextLine width={normalize(90)} height={normalize(12)} />
  </Shimmer>
)

/** Two short rows side by side. */
export const TransactionOverviewSkeleton = () => (
  <Shimmer style={styles.transaction}>
    {['left', 'right'].map((side) => (
      <View key={side} style={styles.half}>
        <SkeletonDisc size={normalize(40)} />
        <View style={styles.texts}>
          <SkeletonTextLine width={normalize(80)} height={normalize(13)} />
          <SkeletonTextLine width={normalize(50)} height={normalize(10)} />
        </View>
      </View>
    ))}
  </Shimmer>
)

/** The heading above a column of rows. */
export const HeadingSkeleton = () => (
  <Shimmer style={styles.line}>
    <SkeletonTextLine width={normalize(150)} height={normalize(13)} />
  </Shimmer>
)

/**
 * The block's width is a percentage, so it grows with the row, while the disc keeps its scaled
 * size.
 */
export const MessageSkeleton = () => (
  <Shimmer style={styles.message}>
    <SkeletonDisc size={normalize(36)} />
    <SkeletonBlock width="78%" height={normalize(70)} radius={SPACING.SPACING_8} />
  </Shimmer>
)

export const SearchBarSkeleton = () => (
  <Shimmer style={styles.search}>
    <SkeletonBlock height={normalize(50)} radius={SPACING.SPACING_8} />
  </Shimmer>
)

/**
 * The shapes are 42, 50 and 36 wide before scaling, and so fit in the column's fixed width of 52,
 * where they are centred.
 */
export const QuickPinSkeleton = () => (
  <Shimmer style={styles.pin}>
    <SkeletonBlock width={normalize(42)} height={normalize(42)} radius={SPACING.SPACING_8} />
    <SkeletonTextLine width={normalize(50)} height={normalize(10)} />
    <SkeletonTextLine width={normalize(36)} height={normalize(10)} />
  </Shimmer>
)

/**
 * Expects unscaled widths but a height that is already scaled. Half the height as radius makes the
 * ends round: a height of 30 gets a radius of 15. The key of a row is its joined widths, for
 * example `80,100,120`, so two rows of one table must not be identical. Within a row widths may
 * repeat, as in 90, 90, 100, which is why the pills use their index.
 */
const renderPills = (rows: number[][], height: number) =>
  rows.map((widths) => (
    <View key={widths.join()} style={styles.pills}>
      {widths.map((width, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the order of the pills never changes
        <SkeletonBlock key={index} width={normalize(width)} height={height} radius={height / 2} />
      ))}
    </View>
  ))

/**
 * Unscaled pill widths, one inner array per row. The widths of each row add up to 300, so the rows
 * end at the same place although their pills differ.
 */
const TAGS = [
  [80, 100, 120],
  [100, 130, 70],
  [70, 80, 150],
]
export const TagsSkeleton = () => (
  <Shimmer style={styles.column}>{renderPills(TAGS, normalize(30))}</Shimmer>
)

/**
 * Here the widths of both rows add up to 280.
 */
const CATEGORIES = [
  [120, 70, 90],
  [90, 90, 100],
]
export const CategoriesSkeleton = () => (
  <Shimmer style={styles.column}>{renderPills(CATEGORIES, normalize(24))}</Shimmer>
)

const styles = StyleSheet.create({
  transaction: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_10,
    height: normalize(54),
    paddingHorizontal: SPACING.SPACING_16,
    borderBottomWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_10 },
  texts: { flex: 1, gap: SPACING.SPACING_8 },
  line: { paddingVertical: SPACING.SPACING_4, paddingHorizontal: SPACING.SPACING_16 },
  message: {
    flexDirection: 'row',
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_8,
    paddingLeft: SPACING.SPACING_12,
  },
  search: {
    alignSelf: 'stretch',
    paddingTop: SPACING.SPACING_20,
    paddingHorizontal: SPACING.SPACING_16,
  },
  pin: { alignItems: 'center', gap: SPACING.SPACING_8, width: normalize(52) },
  column: { gap: SPACING.SPACING_8 },
  pills: { flexDirection: 'row', gap: SPACING.SPACING_10 },
})

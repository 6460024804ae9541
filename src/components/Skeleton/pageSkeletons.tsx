/*
 * Grey layouts that take the place of whole screens, or of a list, while their content loads. Most
 * put their blocks into SkeletonPage, which supplies the pulse, the background, the padding and
 * the gap between blocks, and cuts off what doesn't fit. Its tabletWidth has no effect on phones,
 * where the column takes the full width.
 */
import { StyleSheet, View } from 'react-native'
import { STACK_PROVIDER_WIDTH } from '@/components/StackHeader/panelSize'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, {
  CONTAINER_SIZE,
  normalize,
  SCALEWIDTH,
  SPACING,
} from '@/core/constants/deviceScale'
import { Shimmer } from './Shimmer'
import { SkeletonBlock, SkeletonBlocks, SkeletonDisc, SkeletonTextLine } from './SkeletonBlock'
import { SkeletonPage } from './SkeletonPage'

/**
 * Determined once, when the module loads.
 */
const isTablet = DeviceScale.isTablet()

/**
 * Stands in for a heading. The width is given unscaled, since normalize is applied here.
 */
const renderTitle = (width: number) => (
  <SkeletonTextLine width={normalize(width)} height={SPACING.SPACING_18} />
)

/**
 * Uses Shimmer directly instead of SkeletonPage, so it can stand inside a screen that has its own
 * background. It therefore brings its own gap and margins.
 */
export const SimpleListSkeleton = () => (
  <Shimmer style={styles.list}>
    <SkeletonTextLine width="50%" height={SPACING.SPACING_24} />
    <SkeletonBlocks count={6} height={normalize(64)} />
  </Shimmer>
)

/**
 * Tablets get four tall cards, each 1.8 times as high as wide. Phones get square cards, two to a
 * row, with a large block below.
 */
export const AddProfileSkeleton = () => (
  <SkeletonPage tabletWidth="80%" backgroundColor={COLORS.NEUTRAL0}>
    <View style={styles.grid}>
      <SkeletonBlocks count={4} style={isTablet ? styles.tallCard : styles.squareCard} />
    </View>
    {!isTablet && <SkeletonBlock height={normalize(400)} style={styles.rest} />}
  </SkeletonPage>
)

/**
 * Eight cards at a basis of 40 percent make four rows of two: a third card would bring a row to
 * 120 percent, so it wraps, and flexGrow lets each pair fill its row.
 */
export const PinPageSkeleton = () => (
  <SkeletonPage>
    <View style={styles.grid}>
      <SkeletonBlocks count={8} height={normalize(110)} style={styles.half} />
    </View>
  </SkeletonPage>
)

/**
 * The wrapper centres the disc, which would otherwise stand at the left edge of the column.
 */
export const ProfileSettingsSkeleton = () => (
  <SkeletonPage>
    <View style={styles.picture}>
      <SkeletonDisc size={SCALEWIDTH(18)} />
    </View>
    <SkeletonBlocks count={2} height={normalize(75)} />
    <SkeletonBlock height={normalize(100)} />
    <SkeletonBlock height={normalize(50)} />
  </SkeletonPage>
)

/** The width of the column on tablets in which the screens of the jars show their content. */
const JARS_WIDTH = CONTAINER_SIZE.ADD_TRANSACTION_WIDTH + 2 * SPACING.SPACING_16

/**
 * JARS_WIDTH includes the page's padding on both sides, so on tablets the cards themselves get
 * ADD_TRANSACTION_WIDTH. The style `close` must come after `grid` to replace its wider gap.
 */
export const JarBudgetingSkeleton = () => (
  <SkeletonPage tabletWidth={JARS_WIDTH}>
    <SkeletonBlock height={normalize(36)} />
    <View style={[styles.grid, styles.close]}>
      <SkeletonBlocks count={6} height={normalize(146)} style={styles.half} />
    </View>
  </SkeletonPage>
)

/**
 * The empty view separates the two groups. Together with the column's gap above and below it, the
 * distance is three times SPACING_8.
 */
export const JarsBudgetManagementSkeleton = () => (
  <SkeletonPage tabletWidth={JARS_WIDTH}>
    <SkeletonBlock height={normalize(60)} style={styles.group} />
    {renderTitle(96)}
    <SkeletonBlocks count={6} height={normalize(66)} />
    <View style={styles.gap} />
    {renderTitle(96)}
    <SkeletonBlocks count={2} height={SPACING.SPACING_56} />
  </SkeletonPage>
)

/**
 * Passes 100% because SkeletonPage would otherwise limit the column to half the width on tablets.
 */
export const TransactionDetailSkeleton = () => (
  <SkeletonPage tabletWidth="100%">
    <SkeletonBlock height={normalize(176)} />
    <SkeletonBlock height={normalize(96)} />
    <SkeletonBlock height={normalize(96)} />
    <SkeletonBlock height={normalize(160)} />
  </SkeletonPage>
)

export const TutorialListSkeleton = () => (
  <SkeletonPage tabletWidth={normalize(640)}>
    <SkeletonBlocks count={5} height={normalize(96)} />
  </SkeletonPage>
)

/**
 * The banner is outside the page's padding on three sides, see its style, while the title and the
 * text block keep the padding.
 */
export const TutorialDetailSkeleton = () => (
  <SkeletonPage tabletWidth={SCALEWIDTH(100)} backgroundColor={COLORS.NEUTRAL0}>
    <SkeletonBlock height={SCALEWIDTH(120)} style={styles.banner} />
    {renderTitle(300)}
    <SkeletonBlock height={normalize(64)} />
  </SkeletonPage>
)

export const IncomeAutoSplitSkeleton = () => (
  <SkeletonPage tabletWidth={JARS_WIDTH}>
    <SkeletonBlocks count={6} height={normalize(62)} />
  </SkeletonPage>
)

export const LowBudgetWarningSkeleton = () => (
  <SkeletonPage tabletWidth={JARS_WIDTH}>
    <SkeletonBlocks count={6} height={normalize(106)} />
  </SkeletonPage>
)

/**
 * STACK_PROVIDER_WIDTH is scaled here with normalize. Rows that don't fit on a low screen are cut
 * off by the page.
 */
export const ProfileSharingSkeleton = () => (
  <SkeletonPage tabletWidth={normalize(STACK_PROVIDER_WIDTH)}>
    {renderTitle(64)}
    <SkeletonBlocks count={10} height={SPACING.SPACING_56} />
  </SkeletonPage>
)

/**
 * In `banner`, the negative margin cancels the padding of SkeletonPage, so both must use the same
 * spacing. Its marginBottom overrides the negative value at the bottom, where the next block would
 * otherwise slide over the banner.
 */
const styles = StyleSheet.create({
  list: {
    alignSelf: 'stretch',
    gap: SPACING.SPACING_8,
    marginTop: SPACING.SPACING_24,
    marginHorizontal: SPACING.SPACING_16,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.SPACING_16 },
  close: { gap: SPACING.SPACING_8 },
  half: { flexBasis: '40%', flexGrow: 1 },
  squareCard: { flexBasis: '40%', flexGrow: 1, aspectRatio: 1 },
  tallCard: { flex: 1, aspectRatio: 1 / 1.8 },
  rest: { marginTop: SPACING.SPACING_8 },
  picture: { alignItems: 'center', paddingBottom: SPACING.SPACING_16 },
  group: { marginBottom: SPACING.SPACING_16 },
  gap: { height: SPACING.SPACING_8 },
  banner: { margin: -SPACING.SPACING_16, marginBottom: SPACING.SPACING_16 },
})

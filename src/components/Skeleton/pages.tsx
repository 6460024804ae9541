/*
 * Builds placeholder layouts for whole screens out of blocks, text lines and a disc. The layouts
 * take no props and hold no state, so a caller just mounts the one that resembles its screen.
 * Except for the plain list, which sets its own margins on a `Shimmer`, they hand their shapes to
 * `Page` together with the width for tablets. Sizes must be scaled before they reach a shape,
 * mostly with `normalize`.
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
import { Block, Blocks, Disc, TextLine } from './Block'
import { Page } from './Page'
import { Shimmer } from './Shimmer'

/**
 * Read once when the module loads, so the choice between the two card layouts does not change
 * afterwards.
 */
const isTablet = DeviceScale.isTablet()

/**
 * Takes the width unscaled and scales it here: callers pass 96, not `normalize(96)`.
 */
const renderTitle = (width: number) => (
  <TextLine width={normalize(width)} height={SPACING.SPACING_18} />
)

export const SimpleList = () => (
  <Shimmer style={styles.list}>
    <TextLine width="50%" height={SPACING.SPACING_24} />
    <Blocks count={6} height={normalize(64)} />
  </Shimmer>
)

/**
 * The cards are taller than wide on tablets: at a ratio of 1 / 1.8, a width of 100 gives a height
 * of 180. On other devices they are square, and one large block follows them.
 */
export const AddProfile = () => (
  <Page tabletWidth="80%" backgroundColor={COLORS.NEUTRAL0}>
    <View style={styles.grid}>
      <Blocks count={4} style={isTablet ? styles.tallCard : styles.squareCard} />
    </View>
    {!isTablet && <Block height={normalize(400)} style={styles.rest} />}
  </Page>
)

export const PinPage = () => (
  <Page>
    <View style={styles.grid}>
      <Blocks count={8} height={normalize(110)} style={styles.half} />
    </View>
  </Page>
)

export const ProfileSettings = () => (
  <Page>
    <View style={styles.picture}>
      <Disc size={SCALEWIDTH(18)} />
    </View>
    <Blocks count={2} height={normalize(75)} />
    <Block height={normalize(100)} />
    <Block height={normalize(50)} />
  </Page>
)

/** The width of the jars' column on tablets. */
const JARS_WIDTH = CONTAINER_SIZE.ADD_TRANSACTION_WIDTH + 2 * SPACING.SPACING_16

/**
 * `close` must come after `grid` in the array, because the later style replaces the gap of the
 * earlier one.
 */
export const JarBudgeting = () => (
  <Page tabletWidth={JARS_WIDTH}>
    <Block height={normalize(36)} />
    <View style={[styles.grid, styles.close]}>
      <Blocks count={6} height={normalize(146)} style={styles.half} />
    </View>
  </Page>
)

export const JarsBudgetManagement = () => (
  <Page tabletWidth={JARS_WIDTH}>
    <Block height={normalize(60)} style={styles.group} />
    {renderTitle(96)}
    <Blocks count={6} height={normalize(66)} />
    <View style={styles.gap} />
    {renderTitle(96)}
    <Blocks count={2} height={SPACING.SPACING_56} />
  </Page>
)

export const TransactionDetail = () => (
  <Page tabletWidth="100%">
    <Block height={normalize(176)} />
    <Block height={normalize(96)} />
    <Block height={normalize(96)} />
    <Block height={normalize(160)} />
  </Page>
)

export const TutorialItem = () => (
  <Page tabletWidth={normalize(640)}>
    <Blocks count={5} height={normalize(96)} />
  </Page>
)

export const TutorialDetail = () => (
  <Page tabletWidth={SCALEWIDTH(100)} backgroundColor={COLORS.NEUTRAL0}>
    <Block height={SCALEWIDTH(120)} style={styles.banner} />
    {renderTitle(300)}
    <Block height={normalize(64)} />
  </Page>
)

export const IncomeAutoSplit = () => (
  <Page tabletWidth={JARS_WIDTH}>
    <Blocks count={6} height={normalize(62)} />
  </Page>
)

export const LowBudgetWarning = () => (
  <Page tabletWidth={JARS_WIDTH}>
    <Blocks count={6} height={normalize(106)} />
  </Page>
)

/**
 * The panel width is an unscaled number, so it needs `normalize` here, unlike `JARS_WIDTH`, which
 * is passed on as it is.
 */
export const ProfileSharing = () => (
  <Page tabletWidth={normalize(STACK_PROVIDER_WIDTH)}>
    {renderTitle(64)}
    <Blocks count={10} height={SPACING.SPACING_56} />
  </Page>
)

/**
 * A basis of 40% puts two items in a row of the wrapping grid: two take 80% and leave room for the
 * gap, while a third would need 120%. `flexGrow` then fills the rest. In `banner`, the negative
 * margin extends the block beyond its place at the top and sides, and the more specific
 * `marginBottom` wins at the bottom.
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

/*
 * Lays out a screen's header: a left button, a title or search box, optional filter, sort and
 * reset buttons, and the pin button. It keeps no filter state of its own: the values come in as
 * props and each press goes out through a callback. When there are filter chips, a second row is
 * rendered below the header as a sibling, not inside it. Spacing depends on the safe area and on
 * whether the device is a tablet, and the title size depends on the current route.
 */
import { useRoute } from '@react-navigation/native'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Background } from '@/components/Background/Background'
import { Iconography } from '@/components/Iconography/Iconography'
import { Text } from '@/components/Text/Text'
import { COLORS, CONTAINER_SIZE, DeviceScale, RESOURCES, SPACING } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'
import { useTranslate } from '@/core/translation/useTranslate'
import { AnimatedSearchBox } from './AnimatedSearchBox'
import { IconButtonToolbar } from './IconButtonToolbar'
import { PinControl, type PinControlProps } from './PinControl'
import { ToolBarOptions, type ToolBarOptionsProps } from './ToolBarOptions'
import { TOOLBAR_BUTTON_SIZE, TOOLBAR_ICON_SIZE } from './toolbarButtonStyle'

/**
 * The pin props and the chip props are inherited, so this component accepts them directly. The two
 * omitted props are left out because the pin button keeps its default fill here, and because style
 * is declared below for the bar and the chip row together.
 */
interface ToolBarProps
  extends Omit<PinControlProps, 'backgroundColor'>,
    Omit<ToolBarOptionsProps, 'style'> {
  leftIcon?: IconName
  isShowLeftIcon?: boolean
  label: string
  /** Whether to show a search button. */
  isSearch?: boolean
  isFilter?: boolean
  isSort?: boolean
  hasReset?: boolean
  disabledReset?: boolean
  /** The number of active filters. */
  badgeFilter?: number
  /** Whether the user has changed the order of the list. */
  isSortChange?: boolean
  /**
   * Used only while isSearch is true, as the value of the search box. The caller owns the text and
   * has to update it from onChangeWords.
   */
  searchWords?: string
  onPressClose?: () => void
  onPressFilter?: () => void
  onPressSort?: () => void
  onPressReset?: () => void
  onChangeWords?: (text: string) => void
  leftBtnAndTitleWrapperStyle?: StyleProp<ViewStyle>
  /**
   * Has an effect only on the plain title. When isSearch is true, the label goes to the search box
   * instead, and neither this style nor the small title size is applied.
   */
  labelTextStyle?: StyleProp<TextStyle>
  /**
   * Applied to the bar and also to the content of the chip row. It comes last in both style lists,
   * so a padding set here overrides the default of both, including the computed top padding of the
   * bar.
   */
  style?: StyleProp<ViewStyle>
}

/**
 * Compared with the exact name of the current route. Renaming one of these routes without changing
 * this list brings back the larger h3 title.
 */
const ROUTES_WITH_SMALL_TITLE = ['TRANSACTION_DETAIL', 'INCOME_AUTO_SPLIT', 'LOW_BUDGET_WARNING']

/** The toolbar of a screen that can be pinned. The active filters are shown below it. */
export function ToolBar({
  leftIcon = 'close',
  isShowLeftIcon = true,
  label,
  isSearch = false,
  isFilter = false,
  isSort = false,
  hasReset = false,
  disabledReset = false,
  badgeFilter,
  isSortChange,
  searchWords,
  filterOptions = [],
  onPressClose,
  onPressFilter,
  onPressSort,
  onPressReset,
  onPressRemoveFilter,
  onChangeWords,
  leftBtnAndTitleWrapperStyle,
  labelTextStyle,
  style,
  ...pin
}: ToolBarProps) {
  const { t } = useTranslate()
  const { top } = useSafeAreaInsets()
  // useRoute needs a surrounding navigator screen, so the toolbar can't be rendered outside one.
  const hasSmallTitle = ROUTES_WITH_SMALL_TITLE.includes(useRoute().name)

  // The top padding is the larger of the safe area inset and the minimum: an inset of 47 stays 47
  // if the minimum is smaller, while an inset of 0 gives the minimum. What remains of the props in
  // pin goes to PinControl, so a new prop that isn't destructured above would end up there too.
  return (
    <>
      <Background
        source={RESOURCES.BACKGROUND.AUTHENTICATION_HEADER_BACKGROUND}
        style={[styles.bar, { paddingTop: Math.max(top, MIN_TOP_PADDING) }, style]}
      >
        <View style={styles.row}>
          <View style={[styles.left, leftBtnAndTitleWrapperStyle]}>
            {isShowLeftIcon && (
              <Iconography
                name={leftIcon}
                size={TOOLBAR_BUTTON_SIZE}
                iconSize={TOOLBAR_ICON_SIZE}
                borderRadius={TOOLBAR_BUTTON_SIZE / 2}
                iconColor={COLORS.PRIMARY70}
                onPress={onPressClose}
              />
            )}
            {isSearch ? (
              <AnimatedSearchBox
                label={label}
                placeholder={t('transactionHistory.search')}
                value={searchWords}
                onChangeText={onChangeWords}
              />
            ) : (
              <Text
                type={hasSmallTitle ? 'h4' : 'h3'}
                numberOfLines={2}
                accessibilityRole="header"
                style={[styles.title, labelTextStyle]}
              >
                {label}
              </Text>
            )}
          </View>
          {isFilter && (
            <IconButtonToolbar name="filter" badge={badgeFilter} onPress={onPressFilter} />
          )}
          {isSort && (
            <IconButtonToolbar
              name="arrow-up-down"
              isSelected={isSortChange}
              onPress={onPressSort}
            />
          )}
          {hasReset && (
            <IconButtonToolbar name="restart" disabled={disabledReset} onPress={onPressReset} />
          )}
          <PinControl {...pin} />
        </View>
      </Background>
      {filterOptions.length > 0 && (
        <ToolBarOptions
          filterOptions={filterOptions}
          onPressRemoveFilter={onPressRemoveFilter}
          style={style}
        />
      )}
    </>
  )
}

/**
 * Read once when the module loads. It has to stay above the padding constant and the style sheet,
 * because both use it while they are being initialised.
 */
const isTablet = DeviceScale.isTablet()
/** Keeps a title of two lines away from the top edge of the browser window. */
const MIN_TOP_PADDING = isTablet ? 0 : SPACING.SPACING_H_6

const styles = StyleSheet.create({
  bar: {
    justifyContent: 'flex-end',
    minHeight: SPACING.SPACING_24 * 2,
    paddingHorizontal: SPACING.SPACING_16,
    paddingBottom: isTablet ? 0 : SPACING.SPACING_H_6,
    backgroundColor: COLORS.HEADER,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    // On a tablet, a transaction is shown next to the list. Both toolbars have the same height.
    minHeight: isTablet ? CONTAINER_SIZE.HEADER_HEIGHT : undefined,
  },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_8 },
  title: { flexShrink: 1 },
})

import { StyleSheet } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'
import { createTabBarOutline } from './createTabBarOutline'
import { TAB_BAR_SIZE } from './tabBarSize'

interface TabBarBackgroundProps {
  width: number
  height: number
}

/** The shape of the tab bar's upper edge, which curves around the chat button. */
const HUMP = {
  centerY: TAB_BAR_SIZE.CHAT_BUTTON_TOP + TAB_BAR_SIZE.CHAT_BUTTON / 2,
  radius: TAB_BAR_SIZE.CHAT_BUTTON / 2 + normalize(6),
  ease: normalize(14),
}
/** The space above the tab bar in which its shadow is drawn. */
const MARGIN = 12
/** Draws the shadow as faint lines with these widths. A native shadow would be rectangular. */
const SHADOW = [16, 11, 7, 4]

export function TabBarBackground({ width, height }: TabBarBackgroundProps) {
  const outline = createTabBarOutline({
    width,
    height: height + MARGIN,
    top: TAB_BAR_SIZE.HEIGHT - TAB_BAR_SIZE.BAND,
    cornerRadius: normalize(16),
    hump: HUMP,
  })

  return (
    <Svg
      aria-hidden
      width={width}
      height={height + MARGIN}
      viewBox={`0 ${-MARGIN} ${width} ${height + MARGIN}`}
      pointerEvents="none"
      style={styles.drawing}
    >
      {SHADOW.map((strokeWidth) => (
        <Path
          key={strokeWidth}
          d={outline}
          fill="none"
          stroke={COLORS.NEUTRAL100}
          strokeOpacity={0.018}
          strokeWidth={strokeWidth}
        />
      ))}
      <Path d={outline} fill={COLORS.NEUTRAL0} stroke={COLORS.NEUTRAL20} />
    </Svg>
  )
}

const styles = StyleSheet.create({
  drawing: { position: 'absolute', left: 0, top: -MARGIN },
})

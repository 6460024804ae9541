import { Dimensions, Platform } from 'react-native'
import { getWindowScale } from './windowScale'

/** Computed once at startup, because style sheets use it as soon as they are imported. */
const scale = getWindowScale(Dimensions.get('window'))

export const SCREEN_WIDTH = scale.width
export const SCREEN_HEIGHT = scale.height

/** Returns a percentage of the screen width. On tablets, 100% is less than the full width. */
export const SCALEWIDTH = (percent: number) => (scale.percentBase * percent) / 100

export const SCALEHEIGHT = (percent: number) => (SCREEN_HEIGHT * percent) / 100

/**
 * Scales a size from the design to the window. Uses the window's height if `isVertical` is true, otherwise its
 * width.
 */
export const normalize = (size: number, isVertical = false) =>
  size * (isVertical ? scale.heightScale : scale.widthScale)

/** Scales a size from the tablet design by the window's width (`wp`) or height (`hp`). */
export const pxScale = {
  wp: (size: number) => normalize(size),
  hp: (size: number) => normalize(size, true),
}

/** Scales a multiple of 8 design pixels. `IPAD_SCALABLE(6)` scales 48 pixels, the height of an input field. */
export const IPAD_SCALABLE = (percent: number) => normalize(percent * 8)

export const SPACING = {
  SPACING_2: normalize(2),
  SPACING_4: normalize(4),
  SPACING_6: normalize(6),
  SPACING_8: normalize(8),
  SPACING_10: normalize(10),
  SPACING_12: normalize(12),
  SPACING_14: normalize(14),
  SPACING_16: normalize(16),
  SPACING_18: normalize(18),
  SPACING_20: normalize(20),
  SPACING_24: normalize(24),
  SPACING_28: normalize(28),
  SPACING_32: normalize(32),
  SPACING_40: normalize(40),
  SPACING_56: normalize(56),
  SPACING_H_2: normalize(2, true),
  SPACING_H_4: normalize(4, true),
  SPACING_H_6: normalize(6, true),
  SPACING_H_8: normalize(8, true),
  SPACING_H_10: normalize(10, true),
  SPACING_H_12: normalize(12, true),
  SPACING_H_14: normalize(14, true),
  SPACING_H_16: normalize(16, true),
  SPACING_H_18: normalize(18, true),
  SPACING_H_20: normalize(20, true),
  SPACING_H_24: normalize(24, true),
  SPACING_H_28: normalize(28, true),
  SPACING_H_32: normalize(32, true),
  SPACING_H_56: normalize(56, true),
}

export const CONTAINER_SIZE = {
  ADD_TRANSACTION_WIDTH: normalize(480),
  AUTHENTICATION_AREA_TABLET: normalize(480),
  /** Grows with the window, so that lines of text do not become too long. */
  DASH_BOARD_PADDING: Math.max(normalize(32), SCREEN_WIDTH / 24),
  HEADER_HEIGHT: normalize(64),
}

const isTablet = () => scale.isTablet
const isAndroid = () => Platform.OS === 'android'
const isiOS = () => Platform.OS === 'ios'

/** Detects tablets and the operating system. In browsers, both `isAndroid` and `isiOS` return false. */
const DeviceScale = {
  isTablet,
  isAndroid,
  isiOS,
  isAndroidTablet: () => isAndroid() && isTablet(),
  isIosIpad: () => isiOS() && isTablet(),
  getDeviceWidth: () => SCREEN_WIDTH,
  getDeviceHeight: () => SCREEN_HEIGHT,
}

export default DeviceScale

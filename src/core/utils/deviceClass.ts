import DeviceScale from '@/core/constants/deviceScale'

/** A small difference between the two layouts: a size, a style, a name. */
export const styledSpecificPlatform = <Tablet, Phone>(tablet: Tablet, phone: Phone) =>
  DeviceScale.isTablet() ? tablet : phone

/** What the server calls the device class, in the list that its queries take. */
export const getPlatform = () => [styledSpecificPlatform('tablet', 'mobile')]

import DeviceScale from '@/core/constants/deviceScale'

/** Returns the first value on tablets and the second on phones. */
export const styledSpecificPlatform = <Tablet, Phone>(tablet: Tablet, phone: Phone) =>
  DeviceScale.isTablet() ? tablet : phone

/** Returns the device class as a list, which is the format that server queries expect. */
export const getPlatform = () => [styledSpecificPlatform('tablet', 'mobile')]

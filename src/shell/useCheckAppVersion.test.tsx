/*
 * Tests the limit of the maintenance rule with the app fixed at 1.2.0: a closed version of 1.1.9
 * is lower and leaves the app open, while 1.2.0 and 1.2.1 close it.
 */
import { act, renderHook } from '@testing-library/react-native'
import { fetchRemoteValue } from '@/core/platform/remoteConfig'
import { useCheckAppVersion } from './useCheckAppVersion'

jest.mock('@/core/platform/appVersion', () => ({ appVersion: '1.2.0' }))
jest.mock('@/core/platform/remoteConfig')

test.each([
  ['1.1.9', false],
  ['1.2.0', true],
  ['1.2.1', true],
])(
  'maintenance up to version %s applies to version 1.2.0: %s',
  async (lastClosedVersion, isMaintenance) => {
    jest.mocked(fetchRemoteValue).mockResolvedValue(lastClosedVersion)
    const { result } = await renderHook(useCheckAppVersion)
    // The result starts as false and changes once the mocked promise resolves, so pending promises
    // must settle first.
    await act(async () => {})
    expect(result.current).toMatchObject({ isMaintenance })
  },
)

// Mocks for native modules, which are not available in tests.

const mockMemoryStore = () => {
  const entries = new Map<string, string>()
  return {
    getItemAsync: async (key: string) => entries.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void entries.set(key, value),
    removeItemAsync: async (key: string) => entries.delete(key),
    deleteItemAsync: async (key: string) => void entries.delete(key),
  }
}

jest.mock('expo-sqlite', () => jest.requireActual('./sqliteDouble'))

jest.mock('expo-secure-store', () => mockMemoryStore())

jest.mock('expo-crypto', () => ({
  randomUUID: jest.requireActual<typeof import('node:crypto')>('node:crypto').randomUUID,
}))

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
)

jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
)

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
)

// Let `waitFor` and `findBy…` wait almost as long as the test may take, because a busy machine is slow.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native')
  library.configure({ asyncUtilTimeout: 50_000 })
  return library
})

export {}

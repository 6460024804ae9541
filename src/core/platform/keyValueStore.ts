// SQLite rather than the platform's usual key-value storage: on Android that one holds 6 MB in all
// and cannot read an entry above 2 MB. Earlier builds kept the chat here, which may be longer.
import { AsyncStorage } from 'expo-sqlite/kv-store'

export function getItem(key: string): Promise<string | null> {
  return AsyncStorage.getItemAsync(key)
}

export function setItem(key: string, value: string): Promise<void> {
  return AsyncStorage.setItemAsync(key, value)
}

export async function removeItem(key: string): Promise<void> {
  await AsyncStorage.removeItemAsync(key)
}

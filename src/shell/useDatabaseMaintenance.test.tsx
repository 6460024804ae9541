/*
 * Appends records to the storage before the providers are rendered, then expects the notice that
 * the hook shows when the realm reports damage.
 */
import { render, screen } from '@testing-library/react-native'
import { ModalProvider } from '@/components/ModalProvider/ModalProvider'
import { openStorage } from '@/core/database/openStorage'
import { Providers } from '@/test/Providers'
import { useDatabaseMaintenance } from './useDatabaseMaintenance'

function Shell() {
  useDatabaseMaintenance()
  return <ModalProvider />
}

test('tells the user about damaged records', async () => {
  const storage = await openStorage()
  // Must happen before the render, because the hook checks for damage once per realm, in its
  // effect.
  await storage.append(0, ['12345 {"schemaVersion":17}\n67890 ["transactions",{"amount":5}]'])
  await storage.close()
  await render(<Shell />, { wrapper: Providers })
  await screen.findByText('Some records are damaged')
})

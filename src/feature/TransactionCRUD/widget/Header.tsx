import { Header as TitleBar } from '@/components/BottomSheetProvider/Header'
import { TransactionCRUDProviderService } from '@/components/overlays/references'
import { Text } from '@/components/Text/Text'

/** Title and close button of the dialog. */
export const Header = ({ label }: { label: string }) => (
  <TitleBar
    label={
      <Text type="h3" centered accessibilityRole="header" aria-level={2}>
        {label}
      </Text>
    }
    leftButton="close"
    onPressLeftButton={TransactionCRUDProviderService.close}
  />
)

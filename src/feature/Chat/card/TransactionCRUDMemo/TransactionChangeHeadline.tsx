import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text/Text'
import { ThreadCard } from '@/feature/Chat/card/ThreadCard'

interface TransactionChangeHeadlineProps {
  text: string
  /** The name of the member who made the change, if it was not the user. */
  name?: string | null
  isFocus: boolean
  onPress?: () => void
}

/** A line above a transaction that says how it has changed, and which member changed it. */
export const TransactionChangeHeadline = ({
  text,
  name,
  ...box
}: TransactionChangeHeadlineProps) => (
  <ThreadCard {...box} style={styles.joined}>
    <Text type="body1">
      {name && (
        <Text type="body1" bold>
          {`${name} `}
        </Text>
      )}
      {text}
    </Text>
  </ThreadCard>
)

const styles = StyleSheet.create({
  joined: { justifyContent: 'center', borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
})

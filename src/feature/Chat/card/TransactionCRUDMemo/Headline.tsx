import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text/Text'
import { ThreadBox } from '@/feature/Chat/card/ThreadBox'

interface HeadlineProps {
  text: string
  /** Another member has made the change. */
  name?: string | null
  isFocus: boolean
  onPress?: () => void
}

/** What has happened to the transaction that stands below. */
export const Headline = ({ text, name, ...box }: HeadlineProps) => (
  <ThreadBox {...box} style={styles.joined}>
    <Text type="body1">
      {name && (
        <Text type="body1" bold>
          {`${name} `}
        </Text>
      )}
      {text}
    </Text>
  </ThreadBox>
)

const styles = StyleSheet.create({
  joined: { justifyContent: 'center', borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
})

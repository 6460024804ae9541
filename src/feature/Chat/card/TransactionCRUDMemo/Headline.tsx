import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text/Text'
import { ThreadBox } from '@/feature/Chat/card/ThreadBox'

interface HeadlineProps {
  text: string
  /** The name of the member who made the change, if it was not the user. */
  name?: string | null
  isFocus: boolean
  onPress?: () => void
}

/** Says what has happened to the transaction that is shown below. */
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

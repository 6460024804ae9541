/*
 * Wraps the shared text field for passwords and adds a button that switches between hidden and
 * readable text. The choice is local state, so a newly mounted field starts hidden.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Input, type InputProps, RIGHT_ACTION_MARGIN } from '@/components/Input/Input'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import DeviceScale from '@/core/constants/deviceScale'

export interface PasswordInputProps extends InputProps {
  /**
   * `show` is displayed while the text is hidden, `hide` while it is readable.
   */
  visibleButtonLabel: { show: string; hide: string }
}

/**
 * The remaining props are applied last and override the presets; passing `RightAction` replaces
 * the toggle button.
 */
export function PasswordInput({ visibleButtonLabel, ...rest }: PasswordInputProps) {
  const [isHidden, setIsHidden] = useState(true)

  return (
    <Input
      contextMenuHidden
      secureTextEntry={isHidden}
      keyboardType="ascii-capable"
      autoCorrect={false}
      RightAction={
        <Touchable
          activeOpacity={0.5}
          hitSlop={RIGHT_ACTION_MARGIN}
          onPress={() => setIsHidden(!isHidden)}
        >
          <Text type="label" style={DeviceScale.isTablet() && styles.tabletLabel}>
            {isHidden ? visibleButtonLabel.show : visibleButtonLabel.hide}
          </Text>
        </Touchable>
      }
      {...rest}
    />
  )
}

const styles = StyleSheet.create({
  tabletLabel: { marginRight: 10 },
})

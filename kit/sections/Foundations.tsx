/*
 * Draws the text types, colours and icons straight from the tables that define them, so a new
 * entry in a table appears here without a change. The text flags are the exception: they are
 * written out one by one, and a new flag needs its own example.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { presets, type TextType } from '@/components/Text/textStyles'
import { COLORS, type ColorKey } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { ICON_GLYPHS, type IconName } from '@/core/constants/iconNames'
import { useTranslate } from '@/core/translation/useTranslate'
import { Specimen } from '../Specimen'

export default function Foundations() {
  // One translated sentence serves all text types, so the lines differ only in their style and the
  // name in front.
  const { t } = useTranslate()

  // `Object.keys` returns plain strings, so each list is cast back to the key type that the
  // component or table expects.
  return (
    <>
      <Specimen name="text types">
        {(Object.keys(presets) as TextType[]).map((type) => (
          <Text key={type} type={type}>
            {type}: {t('toast.addTransactionSuccess')}
          </Text>
        ))}
      </Specimen>
      <Specimen name="text flags">
        <Text type="body2" gray>
          gray
        </Text>
        <Text type="body2" primary>
          primary
        </Text>
        <Text type="body2" danger>
          danger
        </Text>
        <Text type="body2" bold uppercase>
          bold uppercase
        </Text>
        <Text type="body2" lineThrough>
          lineThrough
        </Text>
      </Specimen>
      <Specimen row name="colours">
        {(Object.keys(COLORS) as ColorKey[]).map((key) => (
          <View key={key} style={styles.swatch}>
            <View style={[styles.color, { backgroundColor: COLORS[key] }]} />
            <Text numberOfLines={1}>{key}</Text>
          </View>
        ))}
      </Specimen>
      <Specimen row name="icons">
        {(Object.keys(ICON_GLYPHS) as IconName[]).map((name) => (
          <View key={name} style={styles.swatch}>
            <Icon name={name} size={24} color={COLORS.NEUTRAL90} />
            <Text numberOfLines={1}>{name}</Text>
          </View>
        ))}
      </Specimen>
    </>
  )
}

/**
 * The width of 72 leaves room for a name under the block of 48 or the icon of 24. Longer names are
 * cut to one line, which keeps the rows even. The border makes colours visible that are close to
 * the background of the page.
 */
const styles = StyleSheet.create({
  swatch: { alignItems: 'center', gap: SPACING.SPACING_4, width: 72 },
  color: {
    width: 48,
    height: 32,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_8,
    borderColor: COLORS.NEUTRAL20,
  },
})

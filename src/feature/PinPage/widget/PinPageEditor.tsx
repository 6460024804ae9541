/*
 * Lays out the form for a pin: a preview, the title field, an icon grid and a colour grid, with a
 * save button below. `usePinPage` owns the values and the saving; each control here reads a value
 * from it and hands changes back, so the preview follows every choice at once. The save button
 * sits outside the scroll view and therefore stays in place while the form scrolls.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Icon } from '@/components/Icon/Icon'
import { Input } from '@/components/Input/Input'
import { COLORS, COLUMN, DeviceScale, normalize, SPACING } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'
import type { PinPageParams } from '@/core/navigation/routeParams'
import { useTranslate } from '@/core/translation/useTranslate'
import { getColorByIcon } from '@/core/utils/category'
import { MAX_TITLE_LENGTH } from '@/feature/PinPage/createPinTitle'
import { colorList, iconList } from '@/feature/PinPage/pinAppearance'
import { usePinPage } from '@/feature/PinPage/usePinPage'
import { TilePicker } from './TilePicker'

interface PinPageEditorProps {
  params: PinPageParams
  /**
   * Passed on to `usePinPage`, which calls it after a successful save.
   */
  onClose: () => void
}

/** Edits the title, icon and colour of a pin, with a preview of its tile. */
export function PinPageEditor({ params, onClose }: PinPageEditorProps) {
  const { t } = useTranslate()
  const editor = usePinPage(params, onClose)
  const { selectedIcon, selectedColor, pinPageTitle, setPinPageTitle } = editor
  // A key that `COLORS` lacks gives undefined here, which then reaches both the preview's
  // background and its icon.
  const color: string | undefined = COLORS[selectedColor]

  // With `handled`, a tap on a tile counts even while the keyboard is open, instead of only
  // closing it. Dragging the form closes the keyboard.
  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.content}
      >
        <View style={isTablet && styles.row}>
          <View style={[styles.preview, { backgroundColor: getColorByIcon(color) }]}>
            <Icon name={selectedIcon as IconName} size={PREVIEW_SIZE / 2} color={color} />
          </View>
          <View style={isTablet && styles.field}>
            <Input
              label={t('pinPage.inputLabel')}
              placeholder={t('pinPage.inputPlaceholder')}
              maxLength={MAX_TITLE_LENGTH}
              value={pinPageTitle}
              onChangeText={setPinPageTitle}
              clearValue={() => setPinPageTitle('')}
            />
          </View>
        </View>
        <TilePicker
          label={t('pinPage.chooseIcon')}
          options={iconList}
          selected={selectedIcon}
          onChange={editor.changeSelectedIcon}
        >
          {(name) => <Icon name={name} size={normalize(26)} color={COLORS.NEUTRAL60} />}
        </TilePicker>
        <TilePicker
          label={t('pinPage.chooseColor')}
          options={colorList}
          selected={selectedColor}
          onChange={editor.changeSelectedColor}
          getBackgroundColor={(key) => COLORS[key]}
        />
      </ScrollView>
      <View style={styles.footer}>
        <Button
          type={pinPageTitle === '' ? 'disabled' : 'default'}
          label={t('button.save')}
          loading={editor.loading}
          onPress={editor.onSave}
        />
      </View>
    </>
  )
}

/**
 * Read once when the module loads. The component above can use it because rendering happens later.
 */
const isTablet = DeviceScale.isTablet()
/**
 * The icon and the corner radius scale with this size: at 88 the icon is 44 and the radius 22.
 */
const PREVIEW_SIZE = normalize(isTablet ? 64 : 88)

/**
 * `row` and `field` apply on a tablet only, where the title field takes the width left beside the
 * preview. On a phone the two are stacked.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_16 },
  field: { flex: 1 },
  content: { ...COLUMN.PAGE_AND_MARGINS, gap: SPACING.SPACING_12, padding: SPACING.SPACING_16 },
  preview: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: PREVIEW_SIZE,
    height: PREVIEW_SIZE,
    borderRadius: PREVIEW_SIZE / 4,
  },
  footer: {
    ...COLUMN.PAGE_AND_MARGINS,
    paddingVertical: SPACING.SPACING_4,
    paddingHorizontal: SPACING.SPACING_16,
  },
})

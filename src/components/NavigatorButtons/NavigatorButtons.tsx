import { SectionList, type SectionListProps } from 'react-native'
import type { MenuRow, MenuSection } from './menuRow'
import { NavigatorButtonsItem } from './NavigatorButtonsItem'

interface NavigatorButtonsProps extends Omit<SectionListProps<MenuRow, MenuSection>, 'sections'> {
  navigatorButtons: MenuSection[]
}

/** A menu that consists of groups of rows. Each row opens a screen or runs an action. */
export function NavigatorButtons({ navigatorButtons, ...list }: NavigatorButtonsProps) {
  return (
    <SectionList
      sections={navigatorButtons.map(({ data }) => ({ data: data.filter(({ isShow }) => isShow) }))}
      keyExtractor={({ leftIcon }) => leftIcon}
      renderItem={({ item, section }) => <NavigatorButtonsItem item={item} section={section} />}
      initialNumToRender={20}
      maxToRenderPerBatch={20}
      showsVerticalScrollIndicator={false}
      {...list}
    />
  )
}

/*
 * Shows an HTML page in a sandboxed iframe that is laid out at a fixed width and scaled to its
 * container. The iframe waits for the font style, but the container renders at once and reports
 * its width.
 */
import { createElement, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { HtmlViewProps } from './HtmlView'
import { DEFAULT_PAGE_WIDTH } from './pageWidth'
import { useHtmlFontStyle } from './useHtmlFontStyle'

/** Blocks scripts and access to the app's data, but lets links open in a new tab. */
const SANDBOX = 'allow-popups allow-popups-to-escape-sandbox'

export function HtmlView({ title, html, pageWidth = DEFAULT_PAGE_WIDTH }: HtmlViewProps) {
  const fonts = useHtmlFontStyle()
  const [width, setWidth] = useState(pageWidth)
  // In a container of 490 pixels with a page width of 980, the scale is 0.5. The iframe is then
  // 200% wide, lays out at 980 and is drawn at 490.
  const scale = width / pageWidth

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.viewport}
    >
      {fonts !== undefined &&
        createElement('iframe', {
          title,
          sandbox: SANDBOX,
          srcDoc: `<base target="_blank">${fonts}${html}`,
          style: {
            border: 0,
            flexShrink: 0,
            width: `${100 / scale}%`,
            height: `${100 / scale}%`,
            transform: `scale(${scale})`,
            transformOrigin: '0 0',
          },
        })}
    </View>
  )
}

const styles = StyleSheet.create({
  viewport: { flex: 1, overflow: 'hidden' },
})

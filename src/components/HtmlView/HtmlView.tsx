import { StyleSheet } from 'react-native'
import WebView from 'react-native-webview'
import { DEFAULT_PAGE_WIDTH } from './pageWidth'
import { useHtmlFontStyle } from './useHtmlFontStyle'

export interface HtmlViewProps {
  title: string
  html: string
  /** The page is laid out with this width in pixels and then scaled to fit the view. */
  pageWidth?: number
}

/** Shows an HTML page from the server. Scripts are disabled, and links open in the browser. */
export function HtmlView({ title, html, pageWidth = DEFAULT_PAGE_WIDTH }: HtmlViewProps) {
  const fonts = useHtmlFontStyle()
  const viewport = `<meta name="viewport" content="width=${pageWidth}">`
  if (fonts === undefined) return null

  return (
    <WebView
      accessibilityLabel={title}
      source={{ html: viewport + fonts + html }}
      originWhitelist={[]}
      javaScriptEnabled={false}
      domStorageEnabled={false}
      cacheEnabled={false}
      setSupportMultipleWindows={false}
      style={styles.page}
    />
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'transparent' },
})

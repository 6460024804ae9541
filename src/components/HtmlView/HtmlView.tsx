import { StyleSheet } from 'react-native'
import WebView from 'react-native-webview'
import { DEFAULT_PAGE_WIDTH } from './pageWidth'
import { usePageFontStyle } from './usePageFontStyle'

export interface HtmlViewProps {
  /** The name of the page for screen readers. */
  title: string
  html: string
  /** The width in which the page is laid out, before it is scaled to fit the view. */
  pageWidth?: number
}

/** Shows a page from the server. Scripts are disabled, and links open outside the app. */
export function HtmlView({ title, html, pageWidth = DEFAULT_PAGE_WIDTH }: HtmlViewProps) {
  const fonts = usePageFontStyle()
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

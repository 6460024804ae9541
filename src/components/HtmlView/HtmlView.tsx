import { StyleSheet } from 'react-native'
import WebView from 'react-native-webview'
import { USUAL_PAGE_WIDTH } from './pageWidth'
import { usePageFonts } from './usePageFonts'

export interface HtmlViewProps {
  /** The page's name, for who hears the screen. */
  title: string
  html: string
  /** The page is laid out in this width and then made to fit the view. */
  pageWidth?: number
}

/** A page from the server. It runs no scripts; any address but its own opens outside the app. */
export function HtmlView({ title, html, pageWidth = USUAL_PAGE_WIDTH }: HtmlViewProps) {
  const fonts = usePageFonts()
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

// The legal pages come from a rich-text editor, which gives every heading and paragraph exactly these attributes.
const headingTag = '<h2 dir="ltr" style="line-height:1.38;margin-top:18pt;margin-bottom:6pt;">'
const titleText = '<span style="font-size:26pt;font-family:Arial;color:#000000;font-weight:700;">'
const headingText = '<span style="font-size:16pt;font-family:Arial;color:#000000;font-weight:700;">'
const paragraphStyle = ' dir="ltr" style="line-height:1.38;margin-top:0pt;margin-bottom:0pt;">'
const paragraphText =
  '<span style="font-size:11pt;font-family:Arial;color:#000000;font-weight:400;">'

const fontFamily = 'font-family:Arial,Helvetica,sans-serif'

/** Replaces the editor's styles in a legal page with the app's own. `isLarge` is for large screens. */
export function convertedHtml(html = '', isLarge = false): string {
  const textSize = isLarge ? '16px' : '35px'
  const headingStyle = `margin:40px 20px 0 0;color:#323F4A;font-size:${isLarge ? '25px' : '45px'};${fontFamily};text-align:justify`
  const textStyle = `margin:20px 0 60px 0;color:#323F4A;font-size:${textSize};${fontFamily};line-height:${isLarge ? 1.8 : 2}`

  // The order matters: later steps match the plain tags that earlier steps produce.
  return html
    .replace(`${headingTag}${titleText}Terms of use</span></h2>`, '')
    .replace(/<p data-f-id="pbf"[^>]*>[\s\S]*?<\/p>/, '')
    .replace(/<h3 class="title-general left-text">[\s\S]*?<\/h3>/g, '')
    .replaceAll(`${headingTag}${headingText}`, '<h4>')
    .replaceAll('</h2>', '</h4>')
    .replaceAll(`${paragraphStyle}${paragraphText}`, '>')
    .replaceAll('style="font-size:11pt', `style="font-size:${textSize}`)
    .replaceAll('</span>', '')
    .replaceAll('<ul><li>', '<p>')
    .replaceAll('</li></ul>', '</p>')
    .replaceAll('</li><li>', '<br>')
    .replaceAll('<div class="content-privacy">', '<div style="margin:0 40px 0 40px">')
    .replaceAll('<h4>', `<h4 style="${headingStyle}">`)
    .replaceAll('<p>', `<p style="${textStyle}">`)
}

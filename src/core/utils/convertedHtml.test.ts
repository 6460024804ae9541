/*
 * Runs a small legal page through the whole chain of replacements and compares the result line by
 * line. The page holds one sample of each construct that the chain handles, so a changed order of
 * steps shows up as a wrong line. A second test covers input in which no step finds a match.
 */
import { convertedHtml } from './convertedHtml'

/**
 * The attributes must match the constants in the converter character by character. The removed
 * heading spans two lines, which a pattern with a plain dot would miss. The coloured paragraph
 * does not match the full text style, so only its font size changes. The last list item becomes a
 * plain tag first, and only then can the list step turn it into a paragraph.
 */
const page = `
<h2 dir="ltr" style="line-height:1.38;margin-top:18pt;margin-bottom:6pt;"><span style="font-size:26pt;font-family:Arial;color:#000000;font-weight:700;">Terms of use</span></h2>
<h3 class="title-general left-text">Removed
with its text</h3>
<div class="content-privacy">
<h2 dir="ltr" style="line-height:1.38;margin-top:18pt;margin-bottom:6pt;"><span style="font-size:16pt;font-family:Arial;color:#000000;font-weight:700;">1. Your data</span></h2>
<p dir="ltr" style="line-height:1.38;margin-top:0pt;margin-bottom:0pt;"><span style="font-size:11pt;font-family:Arial;color:#000000;font-weight:400;">A paragraph.</span></p>
<p><span style="font-size:11pt;font-family:Arial;color:#323F4A;">A paragraph whose size is changed.</span></p>
<ul><li>First</li><li>Second</li></ul>
<ul><li dir="ltr" style="line-height:1.38;margin-top:0pt;margin-bottom:0pt;"><span style="font-size:11pt;font-family:Arial;color:#000000;font-weight:400;">Third</span></li></ul>
</div>
<p data-f-id="pbf" style="text-align:center;font-size:14px;margin-top:30px;opacity:0.65;">Powered by <a href="https://example.invalid/">an editor</a></p>`

// Large screens get the smaller font sizes: 16px text instead of 35px.
it.each([
  ['small', false, '45px', '35px', '2'],
  ['large', true, '25px', '16px', '1.8'],
])('restyles a legal page for a %s screen', (_, isLarge, heading, text, lineHeight) => {
  const font = 'font-family:Arial,Helvetica,sans-serif'
  const h4 = `<h4 style="margin:40px 20px 0 0;color:#323F4A;font-size:${heading};${font};text-align:justify">`
  const p = `<p style="margin:20px 0 60px 0;color:#323F4A;font-size:${text};${font};line-height:${lineHeight}">`
  // Removed elements leave empty lines behind, so the result is split at runs of line breaks.
  expect(convertedHtml(page, isLarge).trim().split(/\n+/)).toEqual([
    '<div style="margin:0 40px 0 40px">',
    `${h4}1. Your data</h4>`,
    `${p}A paragraph.</p>`,
    `${p}<span style="font-size:${text};font-family:Arial;color:#323F4A;">A paragraph whose size is changed.</p>`,
    `${p}First<br>Second</p>`,
    `${p}Third</p>`,
    '</div>',
  ])
})

it('does not change a page without the editor’s markup', () => {
  expect(convertedHtml('<b>Hello</b>')).toBe('<b>Hello</b>')
  // A missing argument falls back to an empty string.
  expect(convertedHtml()).toBe('')
})

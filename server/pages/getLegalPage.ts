/*
 * Holds the legal texts in each language and renders them to HTML. A request picks a page by name
 * and language, renderPage puts its texts into fixed markup through the small render helpers, and
 * the result is wrapped in JSON. The texts and the markup are kept apart, so wording can change in
 * PAGES without touching the tags that the app matches. Nothing is cached: the HTML is built again
 * for each call.
 */
import type { Language } from '../../src/core/constants/languages.ts'

interface Section {
  heading: string
  text: string
  /**
   * Exactly three, because renderPage takes the points apart by position and gives the third one
   * different markup. A fourth point would need a change there, and the tuple type makes the
   * compiler report it.
   */
  points: readonly [string, string, string]
}

interface Page {
  /**
   * Rendered with its own span and text colour, not through renderText.
   */
  intro: string
  sections: Section[]
}

/**
 * The outer keys are the exact page names that a request must send, including the space and
 * capitals. The inner record needs an entry for every language, so adding a language fails to
 * compile until both pages are translated.
 */
const PAGES: Record<string, Record<Language, Page>> = {
  'Term Page': {
    en: {
      intro: 'These terms say what you can expect of Tavi Ro, and what Tavi Ro expects of you.',
      sections: [
        {
          heading: '1. Your account',
          text: 'You need an account to keep records on the server or to share them.',
          points: [
            'Keep your password to yourself.',
            'Use an e-mail address that you can read.',
            'You can delete the account at any time, with everything in it.',
          ],
        },
        {
          heading: '2. Shared profiles',
          text: 'What you record in a shared profile is seen by its other members.',
          points: [
            'Invite only people who agree to it.',
            'Whoever leaves a profile keeps reading its past.',
            'The owner alone can delete a profile.',
          ],
        },
      ],
    },
    vi: {
      intro: 'Các điều khoản này cho biết bạn và Tavi Ro có thể mong đợi gì ở nhau.',
      sections: [
        {
          heading: '1. Tài khoản của bạn',
          text: 'Bạn cần có tài khoản để lưu ghi chép trên máy chủ hoặc chia sẻ chúng.',
          points: [
            'Giữ kín mật khẩu của bạn.',
            'Dùng địa chỉ email mà bạn đọc được.',
            'Bạn có thể xoá tài khoản cùng mọi dữ liệu bất cứ lúc nào.',
          ],
        },
        {
          heading: '2. Hồ sơ dùng chung',
          text: 'Những gì bạn ghi trong hồ sơ dùng chung, các thành viên khác đều thấy.',
          points: [
            'Chỉ mời những người đồng ý tham gia.',
            'Người rời hồ sơ vẫn xem được các hoạt động trước đó.',
            'Chỉ chủ hồ sơ mới có thể xoá hồ sơ.',
          ],
        },
      ],
    },
  },
  'Privacy Page': {
    en: {
      intro: 'Your money is your own business. This page says what is stored, and where.',
      sections: [
        {
          heading: '1. Your data',
          text: 'A personal profile stays on your device. All other profiles are kept on the server.',
          points: [
            'Your name, picture and e-mail address',
            'Your transactions, jars and pinned pages',
            'Your conversations with the assistant',
          ],
        },
        {
          heading: '2. Who sees it',
          text: 'Nobody but you and the members of the profiles that you share.',
          points: [
            'What you write to the assistant is seen by nobody else.',
            'Nothing is sold or used for advertising.',
            'Deleting your account deletes your data.',
          ],
        },
      ],
    },
    vi: {
      intro:
        'Tiền bạc là chuyện riêng của bạn. Trang này cho biết dữ liệu nào được lưu và lưu ở đâu.',
      sections: [
        {
          heading: '1. Dữ liệu của bạn',
          text: 'Hồ sơ cá nhân nằm trên thiết bị của bạn. Các hồ sơ khác được lưu trên máy chủ.',
          points: [
            'Tên, ảnh và địa chỉ email của bạn',
            'Giao dịch, các hũ và trang đã ghim của bạn',
            'Các cuộc trò chuyện của bạn với trợ lý',
          ],
        },
        {
          heading: '2. Ai xem được',
          text: 'Chỉ có bạn và thành viên của những hồ sơ mà bạn chia sẻ.',
          points: [
            'Không ai khác đọc được những gì bạn viết cho trợ lý.',
            'Dữ liệu không bị bán hay dùng cho quảng cáo.',
            'Khi bạn xoá tài khoản, dữ liệu cũng bị xoá.',
          ],
        },
      ],
    },
  },
}

// Do not change this markup: the app replaces these tags by exact match. They are the same as in production,
// where a rich-text editor creates the pages.
const renderText = (size: number, weight: number, text: string) =>
  `<span style="font-size:${size}pt;font-family:Arial;color:#000000;font-weight:${weight};">${text}</span>`

/**
 * Bold heading. The size separates the two levels that share this markup: 26 for the page title
 * and 16 for the section titles.
 */
const renderHeading = (size: number, text: string) =>
  `<h2 dir="ltr" style="line-height:1.38;margin-top:18pt;margin-bottom:6pt;">${renderText(size, 700, text)}</h2>`

/**
 * Body text at 11pt and normal weight. The tag is a parameter because the paragraph of a section
 * and its last list item carry the same styles.
 */
const renderBlock = (tag: string, text: string) =>
  `<${tag} dir="ltr" style="line-height:1.38;margin-top:0pt;margin-bottom:0pt;">${renderText(11, 400, text)}</${tag}>`

/**
 * Joins the title, the intro and the sections. In each section the first two points are bare list
 * items, and only the third goes through renderBlock with a styled span. The lines of the template
 * start at the left margin because indentation would become part of the output. Texts are inserted
 * without escaping, so a character such as an ampersand or angle bracket in PAGES is read as HTML.
 */
const renderPage = ({ intro, sections }: Page) => `${renderHeading(26, 'Terms of use')}
<h3 class="title-general left-text">Tavi Ro</h3>
<div class="content-privacy">
<p><span style="font-size:11pt;font-family:Arial;color:#323F4A;">${intro}</span></p>
${sections
  .map(
    ({ heading: title, text, points: [first, second, third] }) => `${renderHeading(16, title)}
${renderBlock('p', text)}
<ul><li>${first}</li><li>${second}</li>${renderBlock('li', third)}</ul>`,
  )
  .join('\n')}
</div>
<p data-f-id="pbf" style="text-align:center;font-size:14px;margin-top:30px;opacity:0.65;">Powered by <a href="https://example.invalid/">an editor</a></p>`

/** Returns a legal page as a JSON string, or undefined if there is no page with this name. */
export function getLegalPage(
  name: string | null | undefined,
  language: Language,
): string | undefined {
  // A missing or unknown name finds no entry, and the optional chaining then gives undefined
  // instead of throwing.
  const page = PAGES[name ?? '']?.[language]
  // An undefined page is passed on as it is, which lets the caller choose how to refuse. Otherwise
  // the app has to parse the string and read its content field.
  return page && JSON.stringify({ content: renderPage(page) })
}

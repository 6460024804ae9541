/**
 * Fills each line with as many words as fit. The page's `text-wrap: pretty` breaks lines early, and justifying a short
 * line leaves wide gaps between its words.
 */
export const justifiedStyle = { textAlign: 'justify', textWrap: 'wrap' } as const

/**
 * Justifies the text; web bundles take the `.web` file instead.
 */
export const justifiedStyle = { textAlign: 'justify' } as const

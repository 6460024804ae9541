/** What is typed into, as a selector. */
export const TEXT_FIELDS = 'input, textarea, [contenteditable]'

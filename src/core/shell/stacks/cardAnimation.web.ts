/** Said aloud, because cards do not move in a browser by themselves; some people want them not to. */
export const cardAnimation = matchMedia('(prefers-reduced-motion: reduce)').matches
  ? 'none'
  : 'default'

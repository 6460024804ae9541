import { useEffect } from 'react'
import { persistor } from '@/core/store/store'

/** Answers whether the session has ended in another tab, with which the page starts anew. */
export async function startAnewWhenOver() {
  const isOver = await persistor.isSessionOver()
  if (isOver) location.reload()
  return isOver
}

/**
 * Tabs share what the device keeps. One that comes to the front after a sign-in or a sign-out in
 * another would go on as the former user, in records that are somebody else's by now.
 */
export function useOtherTabs() {
  useEffect(() => {
    addEventListener('focus', startAnewWhenOver)
    return () => removeEventListener('focus', startAnewWhenOver)
  }, [])
}

import type { Page } from 'playwright-core'

/**
 * Returns the visible amounts that could be misread, because they are cut off or broken between two digits.
 */
export const findCutAmounts = (page: Page) =>
  page.evaluate(() => {
    const AMOUNT = /\d[.,]\d{3}/

    /** Whether an element cuts off the text. Text that can be scrolled into view does not count. */
    function isCut(text: Range, parent: Element) {
      const { left, right } = text.getBoundingClientRect()
      for (let element: Element | null = parent; element; element = element.parentElement) {
        const { overflowX } = getComputedStyle(element)
        if (overflowX === 'visible') continue
        if (/auto|scroll/.test(overflowX) && element.scrollWidth > element.clientWidth) return false
        const bounds = element.getBoundingClientRect()
        if (left < bounds.left - 1 || right > bounds.right + 1) return true
      }
      return left < -1 || right > innerWidth + 1
    }

    function isBroken({ startContainer: node }: Range, text: string) {
      const digit = document.createRange()
      const getTop = (index: number) => {
        digit.setStart(node, index)
        digit.setEnd(node, index + 1)
        return digit.getBoundingClientRect().top
      }
      return [...text.matchAll(/\d(?=\d)/g)].some(
        ({ index }) => Math.abs(getTop(index) - getTop(index + 1)) > 1,
      )
    }

    const cutAmounts: string[] = []
    const textNodes = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    while (textNodes.nextNode()) {
      const node = textNodes.currentNode as Text
      const parent = node.parentElement
      if (!parent || !AMOUNT.test(node.data) || !parent.checkVisibility()) continue
      // Skip texts for screen readers only, and steps that are not open yet.
      if (parent.offsetWidth <= 1 || parent.closest('[inert], [aria-hidden=true]')) continue
      const range = document.createRange()
      range.selectNodeContents(node)
      if (isCut(range, parent) || isBroken(range, node.data)) cutAmounts.push(node.data)
    }
    return cutAmounts
  })

import type { Page } from 'playwright-core'

/** The amounts in sight that read as another one: cut at the side, or broken between two figures. */
export const findCutAmounts = (page: Page) =>
  page.evaluate(() => {
    const AMOUNT = /\d[.,]\d{3}/

    /** What cuts a text off, unless one can move it into sight. */
    function isCut(text: Range, from: Element) {
      const { left, right } = text.getBoundingClientRect()
      for (let box: Element | null = from; box; box = box.parentElement) {
        const { overflowX } = getComputedStyle(box)
        if (overflowX === 'visible') continue
        if (/auto|scroll/.test(overflowX) && box.scrollWidth > box.clientWidth) return false
        const place = box.getBoundingClientRect()
        if (left < place.left - 1 || right > place.right + 1) return true
      }
      return left < -1 || right > innerWidth + 1
    }

    function isBroken({ startContainer: node }: Range, text: string) {
      const figure = document.createRange()
      const lineOf = (index: number) => {
        figure.setStart(node, index)
        figure.setEnd(node, index + 1)
        return figure.getBoundingClientRect().top
      }
      return [...text.matchAll(/\d(?=\d)/g)].some(
        ({ index }) => Math.abs(lineOf(index) - lineOf(index + 1)) > 1,
      )
    }

    const found: string[] = []
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    while (texts.nextNode()) {
      const node = texts.currentNode as Text
      const parent = node.parentElement
      if (!parent || !AMOUNT.test(node.data) || !parent.checkVisibility()) continue
      // Read out and not shown, or a step that is not there yet.
      if (parent.offsetWidth <= 1 || parent.closest('[inert], [aria-hidden=true]')) continue
      const range = document.createRange()
      range.selectNodeContents(node)
      if (isCut(range, parent) || isBroken(range, node.data)) found.push(node.data)
    }
    return found
  })

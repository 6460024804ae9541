/**
 * Finds elements in the page from a list of plain steps, which can be sent as JSON. `findElements`
 * passes the result of each step to the next one. The steps "css", "role", "text" and
 * "placeholder" search the whole document and ignore what was found before, "visible" and "index"
 * narrow it down, and "or" joins it with the result of another list.
 */
export interface TextPattern {
  source: string
  flags: string
}

/** One step of a locator. Each step adds to or filters the elements that the steps before it have found. */
export type Step =
  | { by: 'css'; selector: string; text?: TextPattern }
  | { by: 'role'; role: string; name?: TextPattern; checked?: boolean; includeHidden?: boolean }
  | { by: 'text' | 'placeholder'; text: TextPattern }
  | { by: 'or'; steps: Step[] }
  | { by: 'visible' }
  | { by: 'index'; index: number }

/** Finds the elements of a locator. Runs in the page, so it must not use anything from outside the function. */
export function findElements(allSteps: Step[]): HTMLElement[] {
  const ROLES: Record<string, string> = {
    button: 'button',
    heading: 'h1, h2, h3, h4, h5, h6',
    link: 'a[href]',
    radio: 'input[type=radio]',
    checkbox: 'input[type=checkbox]',
  }
  const matches = (text: string | null | undefined, { source, flags }: TextPattern) =>
    new RegExp(source, flags).test((text ?? '').replace(/\s+/g, ' ').trim())
  // The hidden parts are removed from a copy, so the page itself stays unchanged. An `aria-label`
  // wins over the text.
  const getAccessibleName = (element: HTMLElement) => {
    const label = document.getElementById(element.getAttribute('aria-labelledby') ?? '')
    const copy = (label ?? element).cloneNode(true) as HTMLElement
    for (const hidden of Array.from(copy.querySelectorAll('[aria-hidden=true]'))) hidden.remove()
    return element.getAttribute('aria-label') || copy.textContent
  }
  const isVisible = (element: HTMLElement) => {
    const { width, height } = element.getBoundingClientRect()
    return width > 0 && height > 0 && getComputedStyle(element).visibility === 'visible'
  }
  const isAccessible = (element: HTMLElement) =>
    element.getClientRects().length > 0 && !element.closest('[aria-hidden=true], [inert]')
  const select = (selector: string) => Array.from(document.querySelectorAll<HTMLElement>(selector))

  function applyStep(found: HTMLElement[], step: Step): HTMLElement[] {
    switch (step.by) {
      case 'css': {
        const { selector, text } = step
        return select(selector).filter((element) => !text || matches(element.textContent, text))
      }
      case 'role': {
        const { role, name, checked, includeHidden } = step
        const native = ROLES[role]
        // "button" gives `[role=button], :is(button):not([role])`, so an explicit role overrides
        // the native one. A role without a native selector, such as "dialog", is found by its
        // attribute only.
        return select(`[role=${role}]${native ? `, :is(${native}):not([role])` : ''}`).filter(
          (element) =>
            (!name || matches(getAccessibleName(element), name)) &&
            (!checked || element.matches(':checked, [aria-checked=true]')) &&
            (includeHidden || isAccessible(element)),
        )
      }
      case 'text': {
        const { text } = step
        // Every ancestor contains the text as well, so only the innermost match is kept:
        // `<p><b>Fun</b></p>` gives the `b` and not the `p`.
        return select('body *:not(script, style)').filter(
          (element) =>
            matches(element.textContent, text) &&
            !Array.from(element.children).some((child) => matches(child.textContent, text)),
        )
      }
      case 'placeholder': {
        const { text } = step
        return select('[placeholder]').filter((field) =>
          matches(field.getAttribute('placeholder'), text),
        )
      }
      case 'or': {
        const all = found.concat(step.steps.reduce(applyStep, []))
        // Selecting again from the whole document brings both results into document order and
        // drops duplicates, which a later "index" step relies on.
        return select('*').filter((element) => all.includes(element))
      }
      case 'visible':
        return found.filter(isVisible)
      case 'index':
        // For -1 the first slice keeps just the last element, and for 0 it keeps all, of which the
        // second takes one. An empty list stays empty.
        return found.slice(step.index).slice(0, 1)
    }
  }
  return allSteps.reduce(applyStep, [])
}

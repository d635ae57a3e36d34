import type { Page } from 'playwright-core'

/** Runs in the browser, and can use nothing of this file. */
function findFaults(width: number) {
  const NAVIGATION_BAR = 48
  const faults: string[] = []
  const all = Array.from(document.querySelectorAll<HTMLElement>('#root *')).filter((element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }),
  )
  const ownText = (element: Element) =>
    Array.from(element.childNodes, (node) => (node.nodeType === Node.TEXT_NODE ? node.textContent : ''))
      .join('')
      .trim()
  const isOnScreen = (element: Element) => {
    let seen = { top: NAVIGATION_BAR, bottom: innerHeight, left: 0, right: width }
    for (let frame: Element | null = element; frame && frame !== document.body; frame = frame.parentElement) {
      if (frame !== element && getComputedStyle(frame).overflow === 'visible') continue
      const box = frame.getBoundingClientRect()
      seen = {
        top: Math.max(seen.top, box.top),
        bottom: Math.min(seen.bottom, box.bottom),
        left: Math.max(seen.left, box.left),
        right: Math.min(seen.right, box.right),
      }
    }
    return seen.bottom - seen.top >= 1 && seen.right - seen.left >= 1
  }

  // Bars, toasts and a background stand on a blank page too. A picture that is described is no background.
  const isContent = (element: HTMLElement) =>
    !element.closest('[role=tablist], [role=progressbar], [aria-live], [role=contentinfo], [role=toolbar]') &&
    (ownText(element) !== '' ||
      element.matches('input, textarea, iframe, video, canvas, img[alt]:not([alt=""])') ||
      (element.matches('img') && element.clientHeight < innerHeight - 2 * NAVIGATION_BAR))
  if (!all.filter(isContent).some(isOnScreen)) faults.push('a blank page')

  const isIndicator = (element: Element) =>
    element.matches('[role=progressbar]:not([aria-valuenow])') || /^(正在)?加载中/.test(ownText(element))
  if (all.filter(isIndicator).some(isOnScreen)) faults.push('an indicator that does not go away')

  for (let index = 0; index < all.length; index += 1) {
    const element = all[index] as HTMLInputElement
    const texts = [ownText(element), element.ariaLabel, element.placeholder, element.value]
    const slip = texts.find((text) => typeof text === 'string' && /undefined|null|NaN|\[object/.test(text))
    if (slip) faults.push(`the text "${slip.slice(0, 80)}"`)
    if (element instanceof HTMLImageElement && element.src && element.complete && !element.naturalWidth) {
      faults.push(`a missing picture: ${element.src.replace(location.origin, '').slice(0, 200)}`)
    }
  }

  // A screen reader tells what a control is, and what it is for.
  const nameOf = (element: HTMLElement) =>
    element.ariaLabel ||
    (element as HTMLInputElement).placeholder ||
    element.textContent.trim() ||
    element.querySelector<HTMLImageElement>('img[alt]:not([alt=""])')?.alt ||
    element.querySelector('[aria-label]')?.ariaLabel
  const placeOf = (element: HTMLElement) => {
    let around = element
    while (!nameOf(around) && around.parentElement) around = around.parentElement
    return `"${nameOf(around)?.slice(0, 30)}"`
  }
  for (const control of all.filter((element) => element.matches('[tabindex="0"], button, input, textarea'))) {
    if (control.closest('[aria-hidden=true]')) continue
    if (control.matches('div:not([role])')) faults.push(`a control without a role: ${placeOf(control)}`)
    else if (!nameOf(control)) faults.push(`a control without a label, in ${placeOf(control)}`)
  }

  // What scrolls up and down must not be wider than its place. Rows that are made to scroll sideways don't count.
  const scrollers = all.filter(
    (element) =>
      element.clientHeight > innerHeight / 3 && /auto|scroll/.test(getComputedStyle(element).overflowY),
  )
  const excess = Math.max(
    document.documentElement.scrollWidth - width,
    scrollers.reduce((most, element) => Math.max(most, element.scrollWidth - element.clientWidth), 0),
  )
  if (excess > 1) faults.push(`the page scrolls sideways, by ${excess} points`)
  return Array.from(new Set(faults))
}

/** What is wrong with the page as it stands at this moment. */
export const inspect = (page: Page) =>
  // The compiler of these scripts names inner functions through a helper that no browser has.
  page.evaluate<string[]>(`{ const __name = (it) => it; (${findFaults})(${page.viewportSize()?.width}) }`)

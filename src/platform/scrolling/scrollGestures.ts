import { swallowDragClick } from './dragClick'

interface Listener {
  dragBegins: () => void
  dragEnds: () => void
  /** The content has come to rest after a finger threw it. */
  glideEnds: () => void
  /** The content stands at its top and is pulled down further, by that many pixels so far. */
  pulled: (distance: number) => void
  released: (distance: number) => void
}

/** A mouse that moved less than this has clicked. */
const CLICK_SLOP = 6
/** After so long without a turn of the wheel or a key, the gesture has ended. */
const REST = 160

/** One scroll area at a time follows the mouse: the innermost that moves in the direction of the drag. */
let following: HTMLElement | undefined

/** Fields and wheels have their own use for the mouse and the keys. */
const isEditable = (target: EventTarget | null) =>
  target instanceof HTMLElement &&
  target.closest('input, textarea, select, [contenteditable="true"], [role="slider"]') !== null

/** Whether something between the touched element and the area still scrolls up by itself. */
function scrollsInside(target: EventTarget | null, area: HTMLElement) {
  for (let node = target as HTMLElement | null; node && node !== area; node = node.parentElement)
    if (node.scrollTop > 0) return true
  return false
}

/** Tells of finger, mouse, wheel and keys on a scroll area as a phone tells of the finger. */
export function listenToGestures(area: HTMLElement, horizontal: boolean, listener: Listener) {
  const leave = [finger(area, horizontal, listener), mouse(area, horizontal, listener)]
  if (!horizontal) leave.push(wheelAndKeys(area, listener))
  // Across its own direction, a drag or the wheel goes on to what the area stands in.
  area.style[horizontal ? 'overscrollBehaviorX' : 'overscrollBehaviorY'] = 'contain'
  return () => leave.forEach((stop) => stop())
}

function finger(area: HTMLElement, horizontal: boolean, listener: Listener) {
  let start: Touch | undefined
  let dragging = false
  let pulled = 0
  let rest: ReturnType<typeof setTimeout> | undefined
  let glides = false
  const events = new AbortController()
  const { signal } = events

  const hold = () => {
    clearTimeout(rest)
    rest = undefined
    glides = false
  }

  const awaitRest = () => {
    clearTimeout(rest)
    rest = setTimeout(() => {
      if (glides) listener.glideEnds()
      hold()
    }, REST)
  }

  function end() {
    if (pulled > 0) listener.released(pulled)
    if (dragging) {
      listener.dragEnds()
      awaitRest()
    }
    start = undefined
    dragging = false
    pulled = 0
  }

  area.addEventListener(
    'touchstart',
    (event) => {
      hold()
      start = event.touches.length === 1 ? event.touches[0] : undefined
    },
    { signal, passive: true },
  )
  area.addEventListener(
    'scroll',
    () => {
      if (rest === undefined) return
      glides = true
      awaitRest()
    },
    { signal },
  )
  area.addEventListener(
    'touchmove',
    (event) => {
      const touch = event.touches[0]
      if (!start || !touch || event.defaultPrevented) return
      const down = touch.clientY - start.clientY
      if (!dragging) {
        dragging = true
        listener.dragBegins()
      }
      // What moves sideways leaves the way down to what it stands in.
      if (horizontal) return
      const sideways = Math.abs(touch.clientX - start.clientX) > Math.abs(down)
      if (pulled === 0 && (down <= 0 || sideways || area.scrollTop > 0 || scrollsInside(event.target, area)))
        return
      pulled = Math.max(down, 0)
      listener.pulled(pulled)
      if (event.cancelable) event.preventDefault()
    },
    { signal, passive: false },
  )
  area.addEventListener('touchend', end, { signal })
  area.addEventListener('touchcancel', end, { signal })
  return () => {
    hold()
    events.abort()
  }
}

function mouse(area: HTMLElement, horizontal: boolean, listener: Listener) {
  const events = new AbortController()
  const { signal } = events

  area.addEventListener('dragstart', (event) => event.preventDefault(), { signal })
  area.addEventListener(
    'mousedown',
    (press) => {
      if (press.button !== 0 || isEditable(press.target)) return
      const from = { top: area.scrollTop, left: area.scrollLeft }
      const drag = new AbortController()
      let pulled = 0

      const follow = (move: MouseEvent) => {
        const right = move.clientX - press.clientX
        const down = move.clientY - press.clientY
        if (!following) {
          // `scrollEnabled={false}` makes it so, and can be set by this very press.
          if (getComputedStyle(area)[horizontal ? 'overflowX' : 'overflowY'] === 'hidden') return
          const along = Math.abs(horizontal ? right : down)
          if (along < CLICK_SLOP || along < Math.abs(horizontal ? down : right)) return
          following = area
          area.style.userSelect = 'none'
          window.getSelection()?.removeAllRanges()
          listener.dragBegins()
        }
        if (following !== area) return
        if (horizontal) area.scrollLeft = from.left - right
        else {
          area.scrollTop = from.top - down
          pulled = Math.max(down - from.top, 0)
          listener.pulled(pulled)
        }
      }

      const release = () => {
        drag.abort()
        if (following !== area) return
        following = undefined
        area.style.userSelect = ''
        swallowDragClick()
        if (pulled > 0) listener.released(pulled)
        listener.dragEnds()
      }

      window.addEventListener('mousemove', follow, { signal: drag.signal })
      window.addEventListener('mouseup', release, { signal: drag.signal })
    },
    { signal },
  )
  return () => events.abort()
}

function wheelAndKeys(area: HTMLElement, listener: Listener) {
  const events = new AbortController()
  const { signal } = events
  let rest: ReturnType<typeof setTimeout> | undefined
  /**
   * As of the last scroll event: the browser may have scrolled already when it tells of the wheel. A new area stands
   * at its top, and to ask it would make the browser lay out the whole page on the spot.
   */
  let top = 0
  let beganAtTop = false
  let pulled = 0

  const settle = () => {
    clearTimeout(rest)
    rest = setTimeout(() => {
      rest = undefined
      if (pulled > 0) listener.released(pulled)
      pulled = 0
      listener.dragEnds()
    }, REST)
  }

  const begin = () => {
    if (rest === undefined) {
      beganAtTop = top <= 0
      listener.dragBegins()
    }
    settle()
  }

  area.addEventListener(
    'wheel',
    (event) => {
      if (event.ctrlKey || scrollsInside(event.target, area)) return
      begin()
      if (!beganAtTop || area.scrollTop > 0) return
      pulled = Math.max(pulled - event.deltaY, 0)
      listener.pulled(pulled)
    },
    { signal, passive: true },
  )
  area.addEventListener(
    'scroll',
    () => {
      top = area.scrollTop
      if (rest !== undefined) settle()
    },
    { signal },
  )
  window.addEventListener(
    'keydown',
    (event) => {
      const page = area.clientHeight * 0.9
      const steps: Record<string, number> = {
        End: area.scrollHeight,
        Home: -area.scrollHeight,
        PageDown: page,
        PageUp: -page,
      }
      const step = steps[event.key]
      if (!step || event.defaultPrevented || isEditable(event.target) || !isInFront(area)) return
      event.preventDefault()
      begin()
      area.scrollBy({ top: step })
    },
    { signal },
  )
  return () => {
    clearTimeout(rest)
    events.abort()
  }
}

/** Keys go to the innermost area in the middle of the screen, whatever has the focus: nothing on a phone shows it. */
function isInFront(area: HTMLElement) {
  let node = document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2)
  while (node && !(node.scrollHeight > node.clientHeight && getComputedStyle(node).overflowY === 'auto'))
    node = node.parentElement
  return node === area
}

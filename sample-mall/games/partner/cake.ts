/*
 * Runs a stacking game in which a cake layer slides to and fro until a tap drops it on the one
 * below. One array holds the layers from the bottom up: the last one moves, and the one before it
 * is the target. A frame loop moves the last layer, while a tap that hits trims it and adds the
 * next. The script needs `stage`, `score`, `win` and `end` from the page in `partnerGames`, so it
 * must come after them.
 */
import { html } from 'hono/html'

import type { PartnerGame } from './partnerGames'

/**
 * A tap keeps the overlap of the last two layers. With 20 to 80 below and 30 to 90 above, `left`
 * is 30 and the width 80 - 30 = 50, which the next layer inherits; 0 or less ends the game. A
 * frame counts for at most 50 ms, so a stalled page does not fling the layer away.
 */
export const cake: PartnerGame = {
  id: '9',
  name: '周年庆叠蛋糕',
  thing: '🎂',
  rule: '蛋糕移到正上方时点一下，叠得越高越好。',
  play: html`<style>
      #stage {
        background: linear-gradient(#fdeee7, #f6c9b6);
      }
      #stage i {
        position: absolute;
        height: 8%;
        border-radius: 8px;
        box-shadow: inset 0 6px #fffaf7;
        transition: bottom 0.2s;
      }
    </style>
    <script>
      const colors = ['#e58f7b', '#c99f5c', '#7fb59a', '#b69ad6']
      const layers = []
      function add(left, width) {
        const element = stage.appendChild(document.createElement('i'))
        element.style.background = colors[layers.length % colors.length]
        layers.push({ left, width, element })
        draw()
      }
      function draw() {
        const sunk = Math.max(0, layers.length - 8)
        layers.forEach(({ left, width, element }, index) =>
          Object.assign(element.style, {
            left: left + '%',
            width: width + '%',
            bottom: (index - sunk) * 8 + 4 + '%',
          }),
        )
      }
      add(20, 60)
      add(0, 60)

      let way = 1
      let last = performance.now()
      let isOver = false
      function slide(now) {
        const top = layers.at(-1)
        top.left += way * Math.min(now - last, 50) * (0.05 + score / 400)
        last = now
        if (top.left < 0) way = 1
        if (top.left + top.width > 100) way = -1
        top.element.style.left = top.left + '%'
        if (!isOver) requestAnimationFrame(slide)
      }
      requestAnimationFrame(slide)

      stage.onpointerdown = () => {
        if (isOver) return
        const [below, top] = layers.slice(-2)
        const left = Math.max(below.left, top.left)
        const width = Math.min(below.left + below.width, top.left + top.width) - left
        isOver = width <= 0
        if (isOver) return end('叠了 ' + score + ' 层')
        // Whoever nearly hits loses nothing.
        const isNear = Math.abs(below.left - top.left) < 2
        Object.assign(top, isNear ? { left: below.left, width: below.width } : { left, width })
        win()
        add(way > 0 ? 0 : 100 - top.width, top.width)
      }
    </script>`,
}

/*
 * Runs a driving game with three lanes, in which a tap moves the car and coins and roadblocks come
 * in from the right. A set holds what is on the road, and one frame loop sends new things, moves
 * them and compares them with the car's lane. Coins score through the page's `win`; a roadblock
 * calls `end` and returns before the next frame is requested, which stops the loop.
 */
import { html } from 'hono/html'

import type { PartnerGame } from './partnerGames'

/**
 * Lanes count from 0 at the top; `Math.min(2, ...)` keeps a tap on the very bottom edge from
 * giving lane 3. A thing starts at 100% and can be hit between 6% and 20%, about 1.8 seconds later
 * at the first speed of 0.045% a millisecond. The gap between things shrinks from 900 ms to 420 ms
 * at 40 points. The car must stay the first child, because the style mirrors that image.
 */
export const race: PartnerGame = {
  id: '7',
  name: '欢乐赛车',
  thing: '🏎️',
  rule: '点一下车道换过去，接住金币，躲开路障。',
  play: html`<style>
      #stage {
        background: linear-gradient(#5d6b64 33%, #fff 0 34%, #5d6b64 0 66%, #fff 0 67%, #5d6b64 0);
      }
      #stage img {
        position: absolute;
        width: 18%;
        margin-top: calc(16.6% - 9%);
      }
      #stage img:first-child {
        transform: scaleX(-1);
        transition: top 0.12s;
      }
    </style>
    <script>
      let lane = 1
      const car = stage.appendChild(picture('🏎️'))
      const topOf = (place) => place * 33.3 + '%'
      car.style.left = '4%'
      car.style.top = topOf(lane)
      stage.onpointerdown = ({ clientY }) => {
        const { top, height } = stage.getBoundingClientRect()
        lane = Math.min(2, Math.floor(((clientY - top) / height) * 3))
        car.style.top = topOf(lane)
      }

      const road = new Set()
      let last = performance.now()
      let nextIn = 600
      function send() {
        // The road is free until the player has found out how to drive.
        const isCoin = score === 0 || Math.random() < 0.5
        const thing = {
          x: 100,
          y: Math.floor(Math.random() * 3),
          isCoin,
          element: picture(isCoin ? '🪙' : '🚧'),
        }
        thing.element.style.top = topOf(thing.y)
        stage.appendChild(thing.element)
        road.add(thing)
      }
      function drive(now) {
        const passed = Math.min(now - last, 50)
        last = now
        nextIn -= passed
        if (nextIn < 0) {
          nextIn = 900 - 12 * Math.min(score, 40)
          send()
        }
        for (const thing of road) {
          thing.x -= passed * (0.045 + score / 1000)
          thing.element.style.left = thing.x + '%'
          const isHit = thing.y === lane && thing.x > 6 && thing.x < 20
          if (isHit && !thing.isCoin) return end('接住 ' + score + ' 枚金币')
          if (isHit) win()
          if (isHit || thing.x < -20) {
            thing.element.remove()
            road.delete(thing)
          }
        }
        requestAnimationFrame(drive)
      }
      requestAnimationFrame(drive)
    </script>`,
}

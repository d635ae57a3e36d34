/*
 * Runs a memory game on a grid of sixteen cards, two for each of eight things. A card's `open`
 * class both shows its picture and bars it from further taps, while the `open` array holds the one
 * or two cards of the current turn. A pair keeps the class and scores through the page's `win`;
 * other cards are closed again by a timer.
 */
import { html } from 'hono/html'

import type { PartnerGame } from './partnerGames'

/**
 * Sorting by a random number drawn once for each card shuffles the deck. While two unlike cards
 * wait out their 700 ms, `open` has length 2 and further taps are ignored, or a third card would
 * join the turn. The game ends at a score of 8, the length of `things`, and `turns` counts misses
 * too.
 */
export const pairs: PartnerGame = {
  id: '8',
  name: '枫林对对碰',
  thing: '🍁',
  rule: '翻开两张一样的，它们就留在桌上。',
  play: html`<style>
      #stage {
        display: grid;
        grid: repeat(4, minmax(0, 1fr)) / repeat(4, 1fr);
        gap: 8px;
        padding: 12px;
        background: #dcebe3;
      }
      #stage .card {
        margin: 0;
        padding: 8%;
        border-radius: 12px;
        background: #007046;
        transition: 0.2s;
      }
      #stage .card img {
        width: 100%;
        height: 100%;
        object-fit: contain;
        opacity: 0;
      }
      #stage .open {
        background: #fff;
      }
      #stage .open img {
        opacity: 1;
      }
    </style>
    <script>
      const things = ['🍁', '🐿️', '🌰', '🦊', '🍄', '🎃', '🍂', '🦔']
      const deck = [...things, ...things]
        .map((thing) => [Math.random(), thing])
        .sort(([one], [other]) => one - other)
      for (const [, thing] of deck) {
        const card = stage.appendChild(document.createElement('button'))
        card.className = 'card'
        card.setAttribute('aria-label', '卡片')
        card.dataset.thing = thing
        card.appendChild(picture(thing))
      }

      let open = []
      let turns = 0
      stage.onclick = ({ target }) => {
        const card = target.closest('.card:not(.open)')
        if (!card || open.length === 2) return
        card.classList.add('open')
        open.push(card)
        if (open.length < 2) return
        turns += 1
        const [one, other] = open
        if (one.dataset.thing === other.dataset.thing) {
          open = []
          win()
          if (score === things.length) end('只翻了 ' + turns + ' 次')
        } else
          setTimeout(() => {
            for (const each of open) each.classList.remove('open')
            open = []
          }, 700)
      }
    </script>`,
}

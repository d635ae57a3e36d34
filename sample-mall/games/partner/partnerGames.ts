/*
 * Serves the small games as whole pages, and a list to choose from. A game brings its own style
 * and script, and the page around it brings the heading, the stage, the score and the helpers that
 * the script calls. The query picks the game and names the player, so it is carried along from the
 * list to the game. A game's state lives in its page alone, and a reload starts it afresh.
 */
import type { Context } from 'hono'
import { html } from 'hono/html'

import { subsites } from '../../mall/subsite'
import { type Markup, sitePage } from '../../messages/sitePage'
import { pictureOf } from '../../pictures/addresses'
import type { Domain } from '../../wire'
import { cake } from './cake'
import { pairs } from './pairs'
import { race } from './race'

export interface PartnerGame {
  /**
   * Compared as text with `game_id` in the query, so it must differ from game to game.
   */
  id: string
  name: string
  thing: string
  rule: string
  /** Plays on `stage` with `picture(thing)`, and tells of each point with `win()` and of the end with `end(text)`. */
  play: Markup
}

/**
 * The list page shows them in this order. The games import just a type from here, which leaves no
 * import cycle at run time.
 */
const games = [race, pairs, cake]

const style = html`<style>
  body {
    user-select: none;
    -webkit-user-select: none;
    touch-action: manipulation;
  }
  section {
    display: flex;
    align-items: center;
    gap: 12px;
  }
  section > div {
    flex: 1;
  }
  section > img {
    width: 56px;
  }
  a {
    color: inherit;
    text-decoration: none;
  }
  #score {
    min-width: 2ch;
    color: #007046;
    font-size: 32px;
    text-align: right;
  }
  #stage {
    position: relative;
    box-sizing: border-box;
    aspect-ratio: 1;
    overflow: hidden;
    border-radius: 16px;
  }
  #end {
    position: absolute;
    inset: 0;
    display: grid;
    place-content: center;
    justify-items: center;
    gap: 16px;
    background: #fffd;
    font-size: 22px;
  }
  #end button {
    margin: 0;
    padding: 10px 28px;
    background: #007046;
    color: #fff;
  }
  .player {
    margin: 12px 0;
    color: #767676;
    font-size: 13px;
    text-align: center;
  }
</style>`

/** Steps within the site would take up the app's next Back. */
const stayInPlace = html`<script>
  document.addEventListener('click', (event) => {
    const link = event.target.closest('a')
    if (!link) return
    event.preventDefault()
    location.replace(link.href)
  })
</script>`

const introduce = ({ name, thing, rule }: PartnerGame, more?: Markup) =>
  html`<section>
    <img src="${pictureOf('entry', { thing })}" alt="" />
    <div>
      <h1>${name}</h1>
      <p>${rule}</p>
    </div>
    ${more}
  </section>`

/** What the app has told of who plays where. */
function playerOf(context: Context) {
  // The seeded malls have numeric ids and a query holds text, hence `String(id)`. An unknown mall
  // or a missing inviter drops out of the line.
  const { target_mobile: mobile = '', store_id: mallId, mobile: inviter } = context.req.query()
  const mall = subsites.find(({ id }) => String(id) === mallId)?.subsite_name
  // 13700001341 becomes 137****1341. A number of fewer than eight digits does not match and stays
  // as it is.
  const mask = (number: string) => number.replace(/^(\d{3})\d+(\d{4})$/, '$1****$2')
  const texts = [`玩家 ${mask(mobile)}`, mall, inviter && `${mask(inviter)} 邀请`]
  return html`<p class="player">${texts.filter(Boolean).join(' · ')}</p>`
}

/**
 * Scripts of one page share their top-level names, so a game can call `win`, `picture` and `end`
 * and read `score`, but must not declare these names again at its top level, or its script would
 * not run. `stage` needs no declaration, as browsers expose an element's id as a global. The
 * button reacts 500 ms after the sheet appears, which is itself 400 ms after the end.
 */
const frame = html`<main id="stage"></main>
  <script>
    let score = 0
    const counter = document.getElementById('score')
    const win = () => {
      score += 1
      counter.textContent = score
    }
    const picture = (thing) => {
      const image = new Image()
      image.src = '/pictures/mall/entry?' + new URLSearchParams({ thing })
      image.draggable = false
      return image
    }
    // The last taps of the game must not begin the next one.
    const end = (text) =>
      setTimeout(() => {
        const sheet = stage.appendChild(document.createElement('div'))
        sheet.id = 'end'
        sheet.textContent = text
        const again = sheet.appendChild(document.createElement('button'))
        again.textContent = '再来一局'
        setTimeout(() => (again.onclick = () => location.reload()), 500)
      }, 400)
  </script>`

/**
 * The order matters: `frame` looks up the `score` element as it runs, so the heading comes first,
 * and the game's script uses what `frame` declares.
 */
const gamePage = (context: Context, game: PartnerGame) =>
  context.html(
    sitePage(
      game.name,
      html`${style}${introduce(game, html`<b id="score">0</b>`)}${frame}${game.play}${playerOf(context)}`,
    ),
  )

/** The app puts its query behind "#", where only the page itself can read it. */
const readQuery = html`<script>
  location.replace('/sites/games?' + location.hash.split('?')[1])
</script>`

/** Small games in place of those that other makers run on web sites of their own. */
export const partnerGames: Domain = (mall) => {
  mall.get('/sites/anniversary', (context) => gamePage(context, cake))

  mall.get('/sites/games', (context) => {
    const query = context.req.query()
    const chosen = games.find(({ id }) => id === query.game_id)
    if (chosen) return gamePage(context, chosen)
    // `game_id` comes after the spread and so replaces an unknown one, while the rest of the query
    // still tells the next page who plays.
    const list = games.map(
      (game) =>
        html`<a href="?${new URLSearchParams({ ...query, game_id: game.id }).toString()}"
          >${introduce(game)}</a
        >`,
    )
    return context.html(sitePage('澜枫游乐场', html`${style}${list}${playerOf(context)}${stayInPlace}`))
  })
  // Hono matches `/sites/games` with this pattern too, so it must stay below the route above;
  // otherwise the redirect would lead back to itself.
  mall.get('/sites/games/*', (context) => context.html(readQuery))
}

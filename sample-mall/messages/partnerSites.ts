import { html } from 'hono/html'

import type { Domain } from '../wire'

type Markup = ReturnType<typeof html>

export const sitePage = (title: string, body: Markup) =>
  html`<!doctype html>
    <html lang="zh-CN">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>
        body {
          margin: 0;
          padding: 16px;
          background: #f3f6f4;
          color: #222;
          font: 15px/1.6 sans-serif;
        }
        section {
          margin-bottom: 12px;
          padding: 16px;
          border-radius: 12px;
          background: #fff;
        }
        h1 {
          margin: 0;
          font-size: 20px;
          color: #007046;
        }
        p {
          margin: 4px 0 0;
          overflow-wrap: anywhere;
        }
        img {
          float: left;
          width: 56px;
          height: 56px;
          margin-right: 12px;
          border-radius: 8px;
          object-fit: cover;
        }
      </style>
      ${body}
    </html>`

/** The game platform's query stands behind "#", where only the page itself can read it. */
const gamePage = (title: string, line: string) =>
  sitePage(
    title,
    html`<section>
        <h1>${title}</h1>
        <p>${line}</p>
      </section>
      <section id="player"></section>
      <script>
        const query = new URLSearchParams(location.href.split('?')[1])
        const names = { target_mobile: '玩家', store_id: '门店', game_id: '游戏', mobile: '邀请人' }
        for (const [key, name] of Object.entries(names)) {
          if (query.get(key))
            player.appendChild(document.createElement('p')).textContent = name + ' ' + query.get(key)
        }
      </script>`,
  )

/** The goods or the order that the member asks about. */
function cardOf(sent = '{}') {
  try {
    const { name, title, picUrl, img, salesPrice, sub_title: line } = JSON.parse(sent)
    const picture = (picUrl || img) && html`<img src="${picUrl || img}" alt="" />`
    return (
      (name || title) &&
      html`<section>
        ${picture}<b>${name || title}</b>
        <p>${salesPrice || line}</p>
      </section>`
    )
  } catch {
    return ''
  }
}

/** Plain pages in place of the partners' web sites. They show what the app has told them. */
export const partnerSites: Domain = (mall) => {
  mall.get('/sites/anniversary', (context) =>
    context.html(gamePage('澜枫周年庆', '邀请好友助力，赢周年好礼。')),
  )
  mall.get('/sites/games/*', (context) => context.html(gamePage('澜枫游乐场', '玩游戏，赢积分。')))

  mall.get('/sites/service', (context) => {
    const { goodsInfo, productInfo } = context.req.query()
    const greeting = html`<section>
      <h1>客服小枫</h1>
      <p>您好，请问有什么可以帮您？</p>
    </section>`
    return context.html(sitePage('在线客服', html`${greeting}${cardOf(goodsInfo ?? productInfo)}`))
  })
}

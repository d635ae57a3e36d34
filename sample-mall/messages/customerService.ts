import { html } from 'hono/html'

import { subsites } from '../mall/subsite'
import { pictureOf } from '../pictures/addresses'
import type { Domain } from '../wire'
import { answers } from './help'
import { sitePage } from './sitePage'

const { service_phone: phone, business_time: hours } = subsites[0]!
const noAnswer = `这个我还答不上来。请拨打服务台 ${phone}（每天 ${hours}），或在「我的 → 意见反馈」留言。`

/** These stand in every question. */
const emptyWords = /[^\p{L}\p{N}]|[如何怎么样请问可以能吗呢的我]/gu

/** What the help centre says to the question that is most like this one. */
function answerTo(question: string) {
  const asked = [...new Set(question.replace(emptyWords, ''))]
  const likeness = ([known]: (typeof answers)[number]) => asked.filter((word) => known.includes(word)).length
  const [best] = [...answers].sort((one, other) => likeness(other) - likeness(one))
  return (best && likeness(best) > 1 && best[1]?.join('')) || noAnswer
}

/** The goods or the order that the member asks about. */
function cardOf(sent = '{}') {
  try {
    const { name, title, picUrl, img, salesPrice, sub_title: line } = JSON.parse(sent)
    const picture = (picUrl || img) && html`<img src="${picUrl || img}" alt="" />`
    return (
      (name || title) &&
      html`<section class="card">
        ${picture}
        <div>
          <b>${name || title}</b>
          <p>${salesPrice || line}</p>
        </div>
      </section>`
    )
  } catch {
    return ''
  }
}

const style = html`<style>
  .card {
    display: flex;
    gap: 12px;
  }
  .card img {
    width: 56px;
    height: 56px;
    border-radius: 8px;
    object-fit: cover;
  }
  .host {
    display: flex;
    align-items: center;
    gap: 12px;
  }
  .host img {
    width: 48px;
    border-radius: 24px;
  }
  #talk p {
    width: fit-content;
    max-width: 78%;
    margin: 12px 0;
    padding: 10px 14px;
    border-radius: 4px 16px 16px;
    background: #fff;
  }
  #talk .asked {
    margin-left: auto;
    border-radius: 16px 4px 16px 16px;
    background: #007046;
    color: #fff;
  }
  #ask {
    display: flex;
    gap: 8px;
    margin: 16px 0;
  }
  #ask input {
    flex: 1;
    min-width: 0;
    padding: 0 16px;
    border: 1px solid #d5dfda;
    border-radius: 22px;
    font: inherit;
  }
  #ask button {
    margin: 0;
    padding: 10px 20px;
    background: #007046;
    color: #fff;
  }
</style>`

const talk = html`<div id="talk"><p>您好，请问有什么可以帮您？</p></div>
  <form id="ask">
    <input aria-label="您的问题" placeholder="输入您的问题" maxlength="100" autocomplete="off" />
    <button>发送</button>
  </form>
  <div id="usual">
    ${answers.flatMap(([question, told]) => (told ? html`<button>${question}</button>` : []))}
  </div>
  <script>
    const [field] = ask.elements
    const say = (text, kind = '') => {
      const line = talk.appendChild(document.createElement('p'))
      line.className = kind
      line.textContent = text
      field.scrollIntoView({ behavior: 'smooth', block: 'center' })
    }
    async function send(question) {
      if (!question) return
      say(question, 'asked')
      const answer = fetch('/sites/service/answer?' + new URLSearchParams({ question }))
      say(await answer.then((told) => told.text()).catch(() => '网络不稳定，请再问一次'))
    }
    ask.onsubmit = (event) => {
      event.preventDefault()
      send(field.value.trim())
      field.value = ''
    }
    usual.onclick = ({ target }) => target.matches('button') && send(target.textContent)
  </script>`

/** Stands in for the partner that runs the customer service. It knows what the help centre knows. */
export const customerService: Domain = (mall) => {
  mall.get('/sites/service', (context) => {
    const { goodsInfo, productInfo } = context.req.query()
    const host = html`<section class="host">
      <img src="${pictureOf('avatar', { thing: '👩🏻‍💼' })}" alt="" />
      <div>
        <h1>客服小枫</h1>
        <p>每天 ${hours}</p>
      </div>
    </section>`
    return context.html(sitePage('在线客服', html`${style}${host}${cardOf(goodsInfo ?? productInfo)}${talk}`))
  })

  mall.get('/sites/service/answer', (context) => context.text(answerTo(context.req.query('question') ?? '')))
}

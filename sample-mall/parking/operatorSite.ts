import { html } from 'hono/html'

import { hours } from '../clock'
import { sitePage } from '../messages/sitePage'
import type { Domain } from '../wire'
import { parkedCarOf, plates } from './records/cars'
import { tariff } from './records/fees'

function operatorPage(title: string, line: string) {
  return sitePage(
    title,
    html`<section><h1>${title}</h1></section>
      <section>
        <b>${plates.payable}</b>
        <p>${line}</p>
      </section>
      <section><p>本页由车场运营方提供。</p></section>`,
  )
}

/** Plain pages in place of the web site of the carpark's operator. They take no payment. */
export const operatorSite: Domain = (mall) => {
  mall.get('/sites/parking/pay', (context) => {
    const fee = Math.ceil(parkedCarOf(plates.payable).stay / hours(1)) * tariff.hourly
    return context.html(operatorPage('停车费用', `应付 ${fee} 元，请在出口缴费。`))
  })

  mall.get('/sites/parking/seek', (context) => {
    const { floorName, spaceNo } = parkedCarOf(plates.payable)
    return context.html(operatorPage('车辆位置', `停在 ${floorName} 层 ${spaceNo} 车位。`))
  })
}

import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { checkInBrowser } from '../scripts/pages/checkInBrowser'
import { checkThinly } from '../scripts/pages/checkThinly'
import { withTour } from '../scripts/pages/withTour'

const KNOWN_CALL = '/WEB-API/public/articles/20311/version'

/** Each page of a make-believe app has one fault: what it runs, how it is opened, and what must be told. */
const planted: Record<string, [script: string, way: string, told: string]> = {
  uncaught: [`setTimeout(() => nothing.here)`, 'as a member', 'uncaught ReferenceError'],
  call: [`fetch('/WEB-API/front/unheard_of')`, 'as a member', 'no GET /WEB-API/front/unheard_of'],
  picture: [`add('<img src="/pictures/app/qqzzx.png">')`, 'as a member', 'a missing picture'],
  blank: [`page.innerHTML = '<div role="tablist">首页</div>'`, 'as a member', 'a blank page'],
  indicator: [`add('<p role="progressbar">…</p>')`, 'as a member', 'an indicator that does not go away'],
  undefined: [`add(undefined + '元')`, 'as a member', 'undefined元'],
  null: [`add(null + '元')`, 'as a member', 'null元'],
  nan: [`add(0 / 0 + '元')`, 'as a member', 'NaN元'],
  object: [`add({} + '元')`, 'as a member', '[object Object]元'],
  roleless: [`add('<div tabindex="0">领取</div>')`, 'as a member', 'a control without a role: "领取"'],
  nameless: [`add('<button>　</button>')`, 'as a member', 'a control without a label'],
  console: [`console.warn('careful')`, 'as a member', 'console warning: careful'],
  elsewhere: [`history.replaceState(null, '', '/other')`, 'as a member', 'it ends on /other'],
  wide: [`add('<p style="width: 360px">宽</p>')`, 'in the simplicity look, 320 wide', 'scrolls sideways'],
  visitor: [`JSON.parse(localStorage.getItem('secure/member')).id`, 'as a visitor', 'uncaught TypeError'],
  failing: [`fetch('${KNOWN_CALL}').then(({ ok }) => ok || add(NaN))`, 'with its calls failing', 'NaN'],
}

/** A page that is late, and tells of a failed call as the app does, has no fault. */
const sound = `
  add('<p id="wait" role="progressbar">…</p>')
  setTimeout(() => wait.remove(), 400)
  fetch('${KNOWN_CALL}').then(async (answer) => answer.ok || console.warn('HTTP_ERROR', await answer.json()))`

/** A page that needs two fields of a mall, both of which one of the fixed ways leaves out. */
const needy = `
  fetch('/WEB-API/front/city_subsites/v2').then((answer) => answer.json()).then((cities) => {
    add(cities[0].subsites[0].code + '号')
    cities[1].subsites[0].latitude.toFixed()
  })`

const app = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
  <body style="margin: 0"><div id="root"><div style="height: 60px"><span>标题</span></div>
  <div id="page"><p>你好</p></div></div>
  <script>
    const add = (markup) => page.insertAdjacentHTML('beforeend', markup)
    const pages = {
      ${Object.entries(planted).map(([name, [script]]) => `'/${name}'() { ${script} }`)},
      '/sound'() { ${sound} },
      '/needy'() { ${needy} },
    }
    pages[location.pathname]?.()
  </script>`

let failures: string[] = []
let thinFailures: string[] = []

beforeAll(async () => {
  const webBuild = mkdtempSync(join(tmpdir(), 'mall-planted-'))
  writeFileSync(join(webBuild, 'index.html'), app)
  const examples = [...Object.keys(planted), 'sound'].map((name) => ({ address: `/${name}?id=1` }))
  const patience = 1500
  const checking = withTour({ webBuild }, 4, async (party) => {
    failures = (await checkInBrowser(party, examples, { patience })).failures
    const thin = [{ address: '/needy' }, { address: '/sound' }]
    thinFailures = (await checkThinly(party, thin, { patience })).failures
  })
  await checking.finally(() => rmSync(webBuild, { recursive: true }))
}, 180_000)

test.each(Object.entries(planted))('a planted fault is told with its address: %s', (name, [, way, told]) => {
  expect(failures.find((failure) => failure.startsWith(`/${name}?id=1, ${way}:`))).toContain(told)
})

test('a sound page passes in every way', () => {
  expect(failures.filter((failure) => failure.startsWith('/sound'))).toEqual([])
})

test('each field that a page cannot do without is named', () => {
  const call = '/needy, without GET /WEB-API/front/city_subsites/v2'
  expect(thinFailures.sort()).toEqual([
    `${call}[0].subsites[0].code:\n    the text "null号"`,
    expect.stringContaining(`${call}[1].subsites[0].latitude:\n    uncaught TypeError`),
  ])
})

import { join } from 'node:path'

import type { Phone } from '../../scripts/phone'
import { logIn } from '../support/logIn'

export async function openTab(phone: Phone, name: string) {
  await phone.page.getByRole('tab', { name }).last().tap()
  await phone.settle()
}

/** Taps the arrow of the navigation bar. */
async function goBack(phone: Phone) {
  const { page } = phone
  const left = page.url()
  await page.getByRole('button', { name: '返回', exact: true }).tap()
  await page.waitForURL(({ href }) => href !== left)
  await phone.settle()
}

/** Expects to arrive at each of these pages in turn. */
export async function goBackTo(phone: Phone, ...folders: string[]) {
  for (const folder of folders) {
    await goBack(phone)
    await phone.page.waitForURL(`**/${folder}/index*`)
  }
}

async function backToTabs(phone: Phone) {
  await phone.settle()
  while (!(await phone.page.getByRole('tab', { name: '购物车' }).isVisible())) await goBack(phone)
}

/** From wherever the member is to an entry of a tab page, and on by these taps. */
export async function walk(phone: Phone, tab: string, entry?: string, ...taps: string[]) {
  const { page } = phone
  await backToTabs(phone)
  await openTab(phone, tab)
  if (!entry) return
  // The other tab pages lie below this one, with entries of the same names. Only their roles are hidden.
  await page
    .getByRole('link', { name: entry })
    .or(page.getByRole('button', { name: entry }))
    .first()
    .tap()
  await phone.settle()
  for (const text of taps) {
    await phone.tap(text)
    await phone.settle()
  }
}

/** From a visitor's tab page to the login form. */
export async function openLogin(phone: Phone) {
  await openTab(phone, '我的')
  await phone.tap('点击登录/注册')
}

/** A visitor logs in, and stands in the member centre. */
export async function arriveAsMember(phone: Phone, mobile?: string) {
  await openLogin(phone)
  await logIn(phone, mobile, { asksForCode: true })
  await phone.page.waitForURL('**/pages/member-center/index')
  await phone.settle()
}

export async function openCommunity(phone: Phone) {
  await walk(phone, '首页')
  const heading = phone.page.getByRole('heading', { name: '大家在晒' })
  await heading.locator('xpath=following::*[@role="link"][1]').tap()
  await phone.find('新笔记')
  await phone.settle()
}

/** Opens the form of a new note, and gives it a picture, a title and a text. */
export async function writeNote(phone: Phone, title: string) {
  await openCommunity(phone)
  await phone.tap('新笔记')
  await phone.tap('添加图片/视频')
  const [chooser] = await Promise.all([phone.page.waitForEvent('filechooser'), phone.tap('访问相册')])
  await chooser.setFiles(join(__dirname, '../../assets/icon.png'))
  await phone.find('第1张图片')
  await phone.type('标题', title)
  await phone.type('正文', '值得再来一次。')
}

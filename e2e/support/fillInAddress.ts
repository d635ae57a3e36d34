import type { Phone } from '../../scripts/phone'

/** Fills in the form of a new address in 上海市 黄浦区. */
export async function fillInAddress(phone: Phone, street: string, name = '周晴', mobile = '13700001111') {
  // A refused form says the field's placeholder aloud.
  await phone.page.getByLabel('收货人', { exact: true }).fill(name)
  await phone.type('请填写11位手机号码', mobile)
  await phone.tap('省、市、区/县、街道/乡镇')
  for (const region of ['上海市', '黄浦区'])
    await phone.page.getByRole('button', { name: region, exact: true }).tap()
  await phone.type('街道与楼牌号等详细地址信息', street)
}

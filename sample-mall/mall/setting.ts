import { agreements, closingAgreement, closingTip } from '../member/agreement'
import { pictureOf } from '../pictures/addresses'
import { tone } from '../pictures/drawing'
import type { Domain } from '../wire'

/** The tabs of the order hub, the highest sequence first. */
const orderTabs = [
  { orderType: 'ORDER', name: '商品订单', status: true, sequence: 90 },
  { orderType: 'SALE_COUPON', name: '卡券订单', status: true, sequence: 80 },
  { orderType: 'PARKING', name: '停车缴费', status: true, sequence: 40 },
  { orderType: 'CREDIT_ESHOP', name: '积分商城', status: true, sequence: 60 },
  { orderType: 'MALL_ACTIVITY_NEW', name: '活动订单', status: true, sequence: 55 },
  { orderType: 'SERVICE_RESERVED_ACTIVITY', name: '服务预约', status: true, sequence: 35 },
  { orderType: 'SHOPPING_RECEIPT', name: '购物小票', status: true, sequence: 30 },
  { orderType: 'DEPOSIT_ORDER', name: '订金订单', status: true, sequence: 20 },
  { orderType: 'STORED_VALUE_CARD', name: '储值卡', status: true, sequence: 10 },
]

const invoiceTabs = [
  { orderType: 'ORDER', name: '商品订单', status: true, sequence: 30 },
  { orderType: 'CARPARK', name: '停车订单', alias: '停车缴费', status: true, sequence: 20 },
  { orderType: 'SHOPPING_RECEIPT', name: '购物小票', status: true, supportScanCodeForInvoicing: true },
]

const commonSetting = {
  page_configs: [
    { code: 'ORDER_MERGE_PAGE', value: JSON.stringify(orderTabs) },
    { code: 'INVOICE_ORDER_MERGE_PAGE', value: JSON.stringify(invoiceTabs) },
  ],
  /** Far from every mall, the app would open this one. */
  default_location_store: { status: false, location_to_store_radius: 50, default_store: 1 },
  balance_coupon_show_mode: 'MULTI_AMOUNT',
  checkout_in_multi_subsite: false,
  show_merchant_type_tag: true,
  login_tip: '欢迎来到澜枫广场',
  privacy_agreement_style: 'STYLE1',
  privacy_agreement: {
    header_content: '为了给您提供会员服务，请阅读并同意以下协议。',
    agreements: agreements
      .slice(0, 2)
      .map(({ id, name }) => ({ id, name, agreement_prefix: '我已阅读并同意', agreement_suffix: '' })),
  },
  show_appraise: true,
  display_mall_activity_status: true,
  display_mall_activity_stock: true,
  logout_mode: 'ONLINE',
  logout_mode_tip: closingTip,
  logout_agreement: {
    id: closingAgreement.id,
    name: closingAgreement.name,
    agreement_prefix: '我已阅读并同意',
    agreement_suffix: null,
  },
}

const themeStyle = {
  color: { primary: '#007046', secondary: '#ab8e66' },
  styleMode: 0,
  button: {
    colorType: 'pure',
    gradient: { from: '#007046', to: '#1f8a5f', direction: 'horizontal' },
  },
  pageBackground: { backgroundImage: '' },
}

const simplicityStyle = {
  ...themeStyle,
  styleMode: 1,
  // This look writes on its buttons now in black and now in white: both must read.
  color: { ...themeStyle.color, primary: tone.freshGreen },
  button: { ...themeStyle.button, gradient: { from: '#2aa872', to: '#33b07b', direction: 'horizontal' } },
  pageBackground: { backgroundImage: pictureOf('backdrop', { color: '#dcebe2', into: '#f7f7f5' }) },
}

const latestVersion = {
  number: '1.0.0',
  is_force: false,
  description: '1.会员码出示更快\r\n2.停车缴费可以叠加多张停车券\r\n3.修复了一些问题',
  ios_download_url: 'https://mall.example/app/ios',
  android_download_url: 'https://mall.example/app/android',
}

const isOlder = (version: string, other: string) =>
  version.localeCompare(other, undefined, { numeric: true }) < 0

export const setting: Domain = (mall) => {
  mall.get('/WEB-API/front/system_configs/common_setting', (context) => context.json(commonSetting))
  mall.get('/WEB-API/front/theme_style', (context) =>
    context.json({ config: JSON.stringify(context.get('simplicity') ? simplicityStyle : themeStyle) }),
  )
  mall.get('/WEB-API/front/app_version', (context) => {
    const { number, ...version } = latestVersion
    const installed = context.req.query('current_app_version') ?? number
    return context.json({ ...version, force_update: isOlder(installed, number) })
  })
}

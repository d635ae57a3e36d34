import type { Tenant } from './slices/tenant'

/** Each has its colours and its folder in the picture store. */
const themes = ['vexa', 'pkrw', 'qv']
const isTheme = (value: unknown) => themes.some((theme) => theme === value)
const isText = (value: unknown) => typeof value === 'string' && value !== ''
const isAddress = (value: unknown) =>
  typeof value === 'string' && /^https?:\/\/[^\s/](\S*[^\s/])?$/.test(value)
const isSite = (value: unknown) => typeof value === 'string' && /^(https?:\/\/[^\s/]|\/)\S*$/.test(value)
const isTexts = (value: unknown) => Array.isArray(value) && value.every(isText)
const isHosts = (value: unknown) =>
  Array.isArray(value) && value.every((host) => typeof host === 'string' && /^[\w.-]+(:\d+)?$/.test(host))
const toHost = (address: string) => address.replace(/^https?:\/\/|\/.*/g, '').toLowerCase()
const isSwitch = (value: unknown) => typeof value === 'boolean'
const isMapKeys = (value: unknown) => {
  const { android, ios } = Object(value)
  return isText(android) && isText(ios)
}
const isPushKey = (value: unknown) => typeof value === 'string' && /^[\da-f]{24}$/i.test(value)
const isHeaders = (value: unknown) =>
  typeof value === 'object' &&
  value !== null &&
  !Array.isArray(value) &&
  Object.values(value).every((entry) => ['string', 'number', 'boolean'].includes(typeof entry))
const isMiniProgramType = (value: unknown) => value === 0 || value === 1 || value === 2

/**
 * Makes the tenant's record and the app's other addresses from the settings of tenant.json.
 * Everything that is wrong with them is told in one message.
 */
export function readSettings(file: Record<string, unknown>) {
  const faults: string[] = []
  const known = new Set<string>()

  /** A setting that has a value to stand in for it may be left out or empty. */
  function read<Value>(name: string, fits: (value: unknown) => boolean, wanted: string, standIn?: Value) {
    known.add(name)
    const value = file[name]
    if ((value === undefined || value === '') && standIn !== undefined) return standIn
    if (!fits(value)) faults.push(`"${name}" must be ${wanted}`)
    return value as Value
  }
  const optional = <Value>(name: string, fits: (value: unknown) => boolean, wanted: string) =>
    read<Value | undefined>(name, (value) => value === undefined || fits(value), wanted)
  const text = (name: string, standIn?: string) => read(name, isText, 'a text', standIn)
  const address = (name: string, standIn?: string) =>
    read(name, isAddress, 'a web address like "https://mall.example"', standIn)
  const texts = (name: string) => read<string[]>(name, isTexts, 'a list of texts', [])
  const flag = (name: string) => read(name, isSwitch, 'true or false', false)

  const domain = address('domain')
  const pictureStore = address('pictures', `${domain}/pictures`)
  /** A site that is named by its path alone lies on the back end. */
  function site(name: string) {
    const value = String(read(name, isSite, 'a web address, or a path that begins with "/"', ''))
    return value.startsWith('/') ? domain + value : value
  }
  const gameSite = site('gameUrl').replace(/\/$/, '')
  const hotUpdateUrl = address('hotUpdateUrl', '')
  const tenant: Tenant = {
    domain,
    name: text('name'),
    logo: address('logo', `${pictureStore}/global/logo@2x.png`),
    tenantId: text('tenantId'),
    theme: read('theme', isTheme, `one of ${themes.map((theme) => `"${theme}"`).join(', ')}`),
    appId: text('appId', ''),
    universalLink: `${domain}/applink/`,
    weappId: text('weappId', ''),
    weappOriginalId: text('weappOriginalId', ''),
    miniProgramType: optional('miniProgramType', isMiniProgramType, '0, 1 or 2'),
    amapAppKey: optional('amapAppKey', isMapKeys, 'one key for "android" and one for "ios"'),
    web: site('web'),
    sensorsUrl: address('sensorsUrl', ''),
    supportSensors: flag('supportSensors'),
    supportMemberCard: flag('supportMemberCard'),
    supportTebrinH5Platform: flag('supportTebrinH5Platform'),
    supportRegisterBindPlates: flag('supportRegisterBindPlates'),
    enableOpenCardPro: flag('enableOpenCardPro'),
    showEditPhone: flag('showEditPhone'),
    simplicityModalBackgroundType: text('simplicityModalBackgroundType', ''),
    disableSupportPages: texts('disableSupportPages'),
    registeredModules: texts('registeredModules'),
    header: optional('header', isHeaders, 'a record of headers and their values'),
    locale: optional('locale', isText, 'a text'),
  }
  const settings = {
    tenant,
    pictureStore,
    /** Where the page designs lie that all tenants share. */
    contentHost: address('content', `${domain}/content`),
    /** Where the app's own tracking events would go. */
    collectorHost: address('collector', ''),
    /** The back end's RSA key, a PEM block on one line. Without it no call is encrypted. */
    requestPublicKey: text('requestPublicKey', ''),
    /** The service at which distributors sign their contract, and its mini programs. */
    signing: {
      domain: text('signingDomain', ''),
      appId: text('signingAppId', ''),
      testAppId: text('signingTestAppId', ''),
      isProduction: text('environment', 'production') === 'production',
    },
    /** The web sites that pages of the app show. */
    partnerSites: {
      customerService: site('customerServiceUrl'),
      anniversary: site('anniversaryUrl'),
      games: gameSite && `${gameSite}/game/race/dist/game-index/#/`,
    },
    partnerHosts: read<string[]>('partnerHosts', isHosts, 'a list of hosts like "shop.partner.example"', []),
    /** The number under which the app is filed, and the authority's register. */
    filing: { number: text('filingNumber', ''), url: site('filingUrl') },
    /** Where the phones look for new scripts. Without it they never do. */
    hotUpdateUrl,
    /** The file of the certificate that tells the phones whose scripts they are. */
    hotUpdateCertificate: read(
      'hotUpdateCertificate',
      isText,
      'the path of a certificate, without which "hotUpdateUrl" is not safe',
      hotUpdateUrl ? undefined : '',
    ),
    /** The app, as the push provider knows it. Without it, the app asks for no notifications. */
    pushAppKey: read('pushAppKey', isPushKey, '24 hexadecimal digits', ''),
    /** The file that sets up Android's push service. */
    pushAndroidFile: text('pushAndroidFile', ''),
  }
  for (const name of Object.keys(file)) if (!known.has(name)) faults.push(`"${name}" is no setting`)
  if (faults.length) throw new Error(`Please correct tenant.json: ${faults.join('; ')}.`)
  const { partnerSites, signing, partnerHosts } = settings
  const sites = [domain, tenant.web, signing.domain, ...Object.values(partnerSites), ...partnerHosts]
  /** Only these hosts are shown in the app, and told who comes, for a link that anybody can have made. */
  const knownHosts = sites.filter(Boolean).map(toHost)
  return { ...settings, knownHosts }
}

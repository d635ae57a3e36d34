import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

// It has no build for tests.
jest.mock('expo-audio', () => ({}))

/** What the pages look for by name. */
const promised = `
  $Storage appRouter backWithParams calcRemainingTime callbackDelayIfNeeded camelToSnakeCase
  checkCompleteProfileStatus checkLogin checkLoginByTenant copyString createUnique dateFormat debounce
  deepMerge DESIGN_WIDTH estimateTextHeight fillGap formatClassNamesByTheme formatPointAmount formatPrice
  formatSeconds formatUrlParams formatWeightPrice getAvailableClosestSubsite getAvailableSubsites
  getBackgroundImageByTheme getbackgroundImageStyle getBackParams getButtonStyleByTheme
  getCarparkingFeePagePath getCheckoutPathByTenant getClosestSubSite getColorByTheme getCurrentPageKey
  getDesignValue getDistance getGhostStyleByTheme getHomePathByTenant getIconStyleByTheme
  getImageUrlByGlobal getInvoiceStatusName getLocations getLoginPathByTenant getMemberCenterPointsNames
  getMyProfileByTenant getNavBarHeight getNavigation getNavigationBarOptions getPayResultPathByTenant getPx
  getSearchUrlByTenant getShareProtocol getSimplicityBackgroundStyleByTheme
  getSimplicityModalTransparentBackgroundStyle getSimplicityStyleByTheme getStringlength
  getSupportPictureByTenant getTextStyleByTheme getTintIconStyleByTheme hexToRgba iosTimeStringFomat isAlbum
  isAlipayMiniProgram isCamera isCheckTrialProduct isClassicTheme isCustomNavBar
  isForcedCreateMemberCardTenant isHtmlEmpty isIOS isNewSearchTenant isPhone isPlatformPage
  isPlatformSearchPage isRebuyableByTenant isRegisteredModule isRichText isRN isSetThemeMode
  isSimplicityModalBackground isSimplicityTheme isSubsiteSearchPage isSupportRegisterBindPlates isTabPage
  isTebrin isToday isWechatMiniProgram leapYearDays maskDataMethod maskMobile memberAge memoizeRequest
  navigateBackIncludeHome navigateToLiveRoom navigateToLoginByTenant navigateToMyProfileByTenant
  navigateToNamed newAuduo oldSassNavigateTo onBuy openWeapp ossPictureSize pad
  pushAndSiteMailSceneTypeNavigateTo randomString refreshCurrPageData requestErrorHandler
  resetCompleteProfileStatusLogout resetCompleteProfileStatusOnSubsiteChange routeTo SAFE_BOTTOM_HEIGHT
  searchParse searchStringify searchWebParse secondToDate Sensors setBadge shareWeapp shareWebpage sleep
  sortSpecificationsByAttributeId splitNumberIntoIntegerAndFloat throttle throttle2sec toCamel toFixed2
  transformHtml transformProtocol updateVoList urlToBase64 validateEmail validateMobile validatePayPassword
`

const index = readFileSync(join(__dirname, 'utils.ts'), 'utf8')
const listed = [...index.matchAll(/export \{([^}]+)\} from '(.+)'/g)].map(([, names = '', file = '']) => ({
  file,
  names: names.match(/[\w$]+/g)!.toSorted(),
}))

test('the index lists each of its files whole', () => {
  expect(listed).toEqual(listed.map(({ file }) => ({ file, names: Object.keys(require(file)).toSorted() })))
})

test('the index lists every file of pure helpers, and every name that pages look for', () => {
  const helpers = readdirSync(join(__dirname, 'common/pure')).filter((file) => !file.includes('.test.'))
  const files = listed.map(({ file }) => file)
  expect(helpers.filter((file) => !files.includes(`@/common/pure/${file.replace(/\.tsx?$/, '')}`))).toEqual(
    [],
  )
  const names = new Set(listed.flatMap((file) => file.names))
  expect(promised.match(/\S+/g)!.filter((name) => !names.has(name))).toEqual([])
})

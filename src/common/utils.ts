/**
 * Every shared helper, so that you can find what there is. Import from the file itself: this index would bring all
 * of them along.
 */
export { isAlipayMemberServiceWhiteList, isTabBarAlipayTabBarWhiteList } from './pure/alipayEntries'
export { debounce, memoizeRequest, promiseDebounce, throttle, throttle2sec } from './pure/callLimits'
export { classNameProxy } from './pure/classNames'
export { hexToRgba } from './pure/colors'
export { getCouponValueText, getCouponValueTypeName } from './pure/couponTexts'
export { dateFormat, iosTimeStringFomat, isToday, leapYearDays, parseDate } from './pure/dates'
export {
  calcRemainingTime,
  fillGap,
  formatSeconds,
  getCountdownInfo,
  pad,
  secondToDate,
  timeDiff,
} from './pure/durations'
export { getClosestSubSite, getDistance, getLocations, gps84ToGcj02 } from './pure/geo'
export { getInvoiceStatusName } from './pure/invoiceTexts'
export {
  DESIGN_FLOAT_TAB_BAR_BOTTOM,
  DESIGN_FLOAT_TAB_BAR_HEIGHT,
  DESIGN_WIDTH,
  estimateTextHeight,
  getDesignValue,
  getNavBarHeight,
  getNavBarStatusBarHeight,
  getPx,
  SAFE_BOTTOM_HEIGHT,
  safeArea,
  screenHeight,
  statusBarHeight,
} from './pure/layout'
export { htmlDecode, isHtmlEmpty, isRichText, transformHtml } from './pure/markup'
export { maskSecrets } from './pure/maskSecrets'
export { getNavigationBarOptions, getShareProtocol, transformProtocol } from './pure/pageDocument'
export { ossPictureSize, PictureScaleMode } from './pure/pictureSize'
export {
  getUA,
  isAlipayMiniProgram,
  isAlipayWeb,
  isAndroid,
  isIOS,
  isISV,
  isRN,
  isWeb,
  isWechatMiniProgram,
  isWechatWeb,
} from './pure/platforms'
export {
  formatKiloGram,
  formatPointAmount,
  formatPrice,
  formatWeightPrice,
  splitNumberIntoIntegerAndFloat,
  toFixed2,
  toTenths,
} from './pure/prices'
export { pendingPromise, sleep } from './pure/promises'
export { formatUrlParams, searchParse, searchStringify, searchWebParse } from './pure/queries'
export { deepMerge, updateVoList } from './pure/records'
export { sortSpecificationsByAttributeId } from './pure/specifications'
export {
  camelToSnakeCase,
  countChinese,
  getStringlength,
  maskDataMethod,
  maskMobile,
  singleWordToCamel,
  toCamel,
} from './pure/texts'
export { clearLog, collectLog } from './pure/timingLog'
export { createUnique, getItemIndex, randomString } from './pure/unique'
export {
  isPhone,
  validateChinese,
  validateCode,
  validateEmail,
  validateMobile,
  validatePayPassword,
} from './pure/validators'
export { navigateToLiveRoom, navigateToNamed } from './link/navigateToNamed'
export { oldSassNavigateTo, pushAndSiteMailSceneTypeNavigateTo } from './link/oldLinks'
export { acceptAgreements, checkAgreementVersion } from '@/app/session/agreementVersion'
export { initSensors, memberAge, Sensors } from '@/app/session/analytics'
export { appReady, callbackDelayIfNeeded } from '@/app/session/appReady'
export { getAvailableClosestSubsite, getAvailableSubsites } from '@/app/session/availableSubsites'
export { onBuy } from '@/app/session/buy'
export {
  checkCompleteProfileStatus,
  resetCompleteProfileStatusLogout,
  resetCompleteProfileStatusOnSubsiteChange,
} from '@/app/session/completeProfile'
export {
  checkLoginByTenant,
  checkUniqueCard,
  navigateToLoginByTenant,
  navigateToMyProfileByTenant,
} from '@/app/session/loginPage'
export { getOpenId } from '@/app/session/openId'
export { checkRegistrable } from '@/app/session/registrable'
export { getServerMessage, requestErrorHandler } from '@/app/session/requestErrorHandler'
export {
  checkWXAvailable,
  openWeapp,
  openWeappPay,
  shareLocalImage,
  shareWeapp,
  shareWebpage,
} from '@/app/session/wechatBridge'
export {
  isForAllMalls,
  isPlatformPage,
  isPlatformSearchPage,
  isSubsiteSearchPage,
  setSearchPageStorage,
} from '@/app/store/currentPage'
export { globalImage } from '@/app/store/globalImage'
export { checkLogin, describeSubsite, getCurrentSubsite } from '@/app/store/selectors'
export { $Storage, StorageKey } from '@/app/store/storage'
export {
  getCarparkingFeePagePath,
  getCheckoutPathByTenant,
  getExtConfig,
  getHomePathByTenant,
  getLoginPathByTenant,
  getMemberCenterPointsNames,
  getMyProfileByTenant,
  getOrderManageTabByTenant,
  getPayModeRecipient,
  getPayResultPathByTenant,
  getSearchTypeByTenant,
  getSearchUrlByTenant,
  getSupportPictureByTenant,
  getTenantDefaultApplicationType,
  getTenantKey,
  isCheckTrialProduct,
  isForcedCreateMemberCardTenant,
  isNewSearchTenant,
  isRebuyableByTenant,
  isRegisteredModule,
  isShowEstimatePrice,
  isSupportRegisterBindPlates,
  isTebrin,
  isTebrinOrVexa,
  TenantIdEnum,
} from '@/app/store/tenant'
export {
  formatClassNamesByTheme,
  getBackgroundImageByTheme,
  getColorByTheme,
  getImageUrlByGlobal,
  getImageUrlByTheme,
  getTheme,
  isClassicTheme,
  isCustomNavBar,
  isSetThemeMode,
  isSimplicityModalBackground,
  isSimplicityTheme,
} from '@/app/store/theme'
export {
  getbackgroundImageStyle,
  getBackgroundStyleByTheme,
  getButtonStyleByTheme,
  getGhostStyleByTheme,
  getIconStyleByTheme,
  getSimplicityBackgroundStyleByTheme,
  getSimplicityModalTransparentBackgroundStyle,
  getSimplicityStyleByTheme,
  getTextStyleByTheme,
  getTintIconStyleByTheme,
} from '@/app/store/themeStyles'
export { appRouter, isTabPage, navigateBackIncludeHome, routeTo, tellNoSuchPage } from '@/platform/appRouter'
export { newAuduo } from '@/platform/backgroundMusic'
export { backWithParams, getBackParams, refreshCurrPageData } from '@/platform/backParams'
export { setBadge } from '@/platform/badge'
export { copyString } from '@/platform/copyString'
export { getCurrentPageKey, getNavigation } from '@/platform/navigation'
export { titleProxy } from '@/platform/pageTitle'
export { isAlbum, isCamera, urlToBase64 } from '@/platform/pictureFiles'

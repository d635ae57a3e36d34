/** The names of what is told to the analytics service. */
export enum SensorsEvent {
  ActivitiesAppliedConfirm = 'activities_applied_confirm',
  ActivitiesAppliedResult = 'activities_applied_result',
  ActivitiesFuncClick = 'activities_func_click',
  ActivitiesPageView = 'activities_page_view',
  ActivitiesServiceClick = 'activities_service_click',
  ActivitiesShareClick = 'activities_share_click',
  AuthorList = 'author_list',
  BrandpageClick = 'brandpage_click',
  BrandpageView = 'brandpage_view',
  CartAdd = 'cart_add',
  CartConfirm = 'cart_confirm',
  CouponCollection = 'coupon_collection',
  CouponFuncClick = 'coupon_func_click',
  CouponUsercenterClick = 'coupon_usercenter_click',
  GoodsIndexpageClick = 'goods_indexpage_click',
  GoodsOrderlistFunc = 'goods_orderlist_func',
  GoodsViewDetail = 'goods_view_detail',
  GoodsViewDetailClick = 'goods_view_detail_click',
  GoodsViewHomepage = 'goods_view_homepage',
  GoodsViewShop = 'goods_view_shop',
  GoodsViewShopClick = 'goods_view_shop_click',
  HomepageBannerClick = 'homepage_banner_click',
  HomepageFuncClick = 'homepage_func_click',
  HomepageMultiClick = 'homepage_multi_click',
  NotePublish = 'note_publish',
  NoteViewAuthor = 'note_view_author',
  NoteViewAuthorClick = 'note_view_author_click',
  NoteViewDetail = 'note_view_detail',
  NoteViewDetailClick = 'note_view_detail_click',
  NoteViewList = 'note_view_list',
  NoteViewListClick = 'note_view_list_click',
  NoteViewTopic = 'note_view_topic',
  NoteViewTopicClick = 'note_view_topic_click',
  NoticeClick = 'notice_click',
  OpendoorClick = 'opendoor_click',
  OrgSelectClick = 'org_select_click',
  ShortcutsButtonClick = 'shortcuts_button_click',
  VcoinsUse = 'vcoins_use',
  OrderCancel = 'order_cancel',
  OrderPay = 'order_pay',
  OrderSubmit = 'order_submit',
  PointsOrderClick = 'points_order_click',
  PointsOrderlistClick = 'points_orderlist_click',
  PointsPayClick = 'points_pay_click',
  RegistAccount = 'regist_account',
  RegistAppletsLogin = 'regist_applets_login',
  RegistGetMsgcode = 'regist_get_msgcode',
  RegistLogresult = 'regist_logresult',
  RegistReginfo = 'regist_reginfo',
  RentFuncClick = 'rent_func_click',
  RentUsercenterClick = 'rent_usercenter_click',
  SearchGoods = 'search_goods',
  SearchGoodsResult = 'search_goods_result',
  SearchHomepage = 'search_homepage',
  SearchResultClick = 'search_result_click',
  ServiceBrandlistClick = 'service_brandlist_click',
  ServiceParkClick = 'service_park_click',
  ServicePlazaClick = 'service_plaza_click',
  UserCenterFuncClick = 'user_center_func_click',
  UsercenterChangephoneClick = 'usercenter_changephone_click',
  UsercenterFeedbackClick = 'usercenter_feedback_click',
  UsercenterGrouppointsClick = 'usercenter_grouppoints_click',
  UsercenterInfoClick = 'usercenter_info_click',
  UsercenterPasswordClick = 'usercenter_password_click',
  UsercenterPersonalClick = 'usercenter_personal_click',
  UsercenterSettingClick = 'usercenter_setting_click',
}

export enum OrderlistClickType {
  BuyAgain = 'BUY_AGAIN',
  Cancel = 'CANCEL',
  ExchangeAgain = 'EXCHANGE_AGAIN',
  Refund = 'REFUND',
  ShareFriends = 'SHARE_FRIENDS',
  ToExchange = 'TO_EXCHANGE',
  ToPay = 'TO_PAY',
}

export enum NoteAuthorType {
  CancelFollowAuthor = 'CANCEL_FOLLOW_AUTHOR',
  CancelPullBlock = 'CANCEL_PULL_BLOCK',
  ClickCollectNoteTab = 'CLICK_COLLECT_NOTE_TAB',
  ClickConsultationGuide = 'CLICK_CONSULTATION_GUIDE',
  ClickFans = 'CLICK_FANS',
  ClickFollow = 'CLICK_FOLLOW',
  ClickLikeAndCollect = 'CLICK_LIKE_AND_COLLECT',
  ClickLikedNoteTab = 'CLICK_LIKED_NOTE_TAB',
  ClickRecommendNoteTab = 'CLICK_RECOMMEND_NOTE_TAB',
  FollowAuthor = 'FOLLOW_AUTHOR',
  PullIntoBlocklist = 'PULL_INTO_BLOCKLIST',
}

export enum NoteViewDetailClickType {
  CancelCollect = 'CANCEL_COLLECT',
  CancelFollowAuthor = 'CANCEL_FOLLOW_AUTHOR',
  CancelLike = 'CANCEL_LIKE',
  Collect = 'COLLECT',
  Comment = 'COMMENT',
  FollowAuthor = 'FOLLOW_AUTHOR',
  Goods = 'GOODS',
  Like = 'LIKE',
  ReplyComment = 'REPLY_COMMENT',
}

export enum HashtagListClickType {
  Author = 'AUTHOR',
  CancelLike = 'CANCEL_LIKE',
  Hottest = 'HOTTEST',
  Latest = 'LATEST',
  Like = 'LIKE',
  NewNotes = 'NEW_NOTES',
  Notes = 'NOTES',
}

export enum MerchantPageClickType {
  CallMerchant = 'CALL_MERCHANT',
  CancelCollect = 'CANCEL_COLLECT',
  Collect = 'COLLECT',
  NavigateToMerchant = 'NAVIGATE_TO_MERCHANT',
  Note = 'NOTE',
  Product = 'PRODUCT',
}

export enum RentFuncClickType {
  ArgumentChecked = 'ARGUMENT_CHECKED',
  JoinDate = 'JOIN_DATE',
  Mobile = 'MOBILE',
  Name = 'NAME',
  ServicePhone = 'SERVICE_PHONE',
  Submit = 'SUBMIT',
}

export enum UsercenterPersonalClickType {
  ClickCollectNoteTab = 'CLICK_COLLECT_NOTE_TAB',
  ClickFans = 'CLICK_FANS',
  ClickFollow = 'CLICK_FOLLOW',
  ClickLikeAndCollect = 'CLICK_LIKE_AND_COLLECT',
  ClickLikedNoteTab = 'CLICK_LIKED_NOTE_TAB',
  ClickRecommendNoteTab = 'CLICK_RECOMMEND_NOTE_TAB',
}

export enum NoteListClickType {
  Like = 'LIKE',
  Notes = 'NOTES',
}

export enum AuthorClickType {
  Follow = 'FOLLOW',
  CancelFollow = 'CANCEL_FOLLOW',
}

export enum SubmitType {
  PublishNote = 'PUBLISH_NOTE',
  SaveDraft = 'SAVE_DRAFT',
}

export enum MerchantGuideClickType {
  SelectFloor = 'SELECT_FLOOR',
  SelectMerchantType = 'SELECT_MERCHANT_TYPE',
}

export enum NoteType {
  Picture = 'PICTURE',
  Video = 'VIDEO',
}

/** The figures of the creator data centre. */
export enum DataIndexType {
  ViewUV = 'VIEW_UV',
  ViewHomepageUV = 'VIEW_HOMEPAGE_UV',
  ViewPV = 'VIEW_PV',
  ViewHomepagePV = 'VIEW_HOMEPAGE_PV',
  ViewDurationTime = 'VIEW_DURATION_TIME',
  Like = 'LIKE',
  Collect = 'COLLECT',
  Comment = 'COMMENT',
  Share = 'SHARE',
  GuideSconsultant = 'GUIDE_SCONSULTANT',
  NewFans = 'NEW_FANS',
  AwayFans = 'AWAY_FANS',
  AllFans = 'ALL_FANS',
}

export enum TopsType {
  MyBrand = 'MY_MERCHANT',
  AllBrand = 'MY_SUBSITE',
}

export enum ContentTopicType {
  CreateTime = 'CREATE_TIME',
  LikeCount = 'LIKE_COUNT',
}

export enum AuditStatus {
  Wait = 'WAIT',
  Fail = 'FAIL',
  Success = 'SUCCESS',
}

export enum UserFollowState {
  Follow = 'FOLLOW',
  FollowBack = 'FOLLOWBACK',
  Followed = 'FOLLOWED',
  FollowEach = 'FOLLOWEACH',
}

export enum NoteTheme {
  Dark = 'dark',
  Light = 'light',
}

export enum ReportContentType {
  Note = 'NOTE',
  Comment = 'COMMENT',
  Reply = 'REPLY',
  Member = 'MEMBER',
}

export enum PlateType {
  Publicity = 'PUBLICITY',
  General = 'GENERAL',
}

export enum TopicStartStatus {
  Enable = 'ENABLE',
  Disable = 'DISABLE',
  Deleted = 'DELETED',
}

export enum TopicValidTimeStatus {
  NotStarted = 'NOT_STARTED',
  Started = 'STARTED',
  Expired = 'EXPIRED',
}

export enum ContentUserBehavior {
  Click = 'CLICK',
  Like = 'LIKE',
  Comment = 'COMMENT',
  Collect = 'COLLECT',
  Share = 'SHARE',
}

/** The list from which the full-screen videos were opened. */
export enum ScrollVideoNotesSceneType {
  Recommend = 'RECOMMEND',
  MerchantNotes = 'MERCHANT_NOTES',
  UserHomeMineNotes = 'USER_HOME_MINE_NOTES',
  UserHomeMineCollects = 'USER_HOME_MINE_COLLECTS',
  UserHomeMineLiked = 'USER_HOME_MINE_LEKED',
  UserHomeNotes = 'USER_HOME_NOTES',
  UserHomeCollects = 'USER_HOME_COLLECTS',
}

export enum UserHomeTabId {
  Note = 'note',
  Collect = 'collect',
  Liked = 'liked',
}

export enum ScrollVideoStatus {
  Show = 'SHOW',
  Hide = 'HIDE',
  Cache = 'CACHE',
}

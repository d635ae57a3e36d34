/**
 * Two small sets of text values for car parks: checkout kinds and visibility settings.
 */
export enum CarparkCheckoutType {
  Internal = 'INTERNAL',
  Tripartite = 'TRIPARTITE',
}

export enum CarparkModuleConfigVisibleSettingEnum {
  Unrestricted = 'UNRESTRICTED',
  VisibleMemberCardLevel = 'VISIBLE_MEMBER_CARD_LEVEL',
}

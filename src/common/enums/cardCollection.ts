export enum CardCollectionExecuteStatus {
  NotStarted = 'NOT_STARTED',
  Started = 'STARTED',
  Complete = 'COMPLETE',
}

export enum CardCollectionStatus {
  Enabled = 'ENABLED',
  Disabled = 'DISABLED',
  Deleted = 'DELETED',
}

export enum CardCollectionType {
  CardCollection = 'CARD_COLLECTION',
  CardPiece = 'CARD_PIECE',
}

export enum CardCollectionFormat {
  FormatMix = 'FORMAT_MIX',
  FormatMax = 'FORMAT_MAX',
}

export enum CardCollectionTimeRuleType {
  FirstAccess = 'FIRST_ACCESS',
  FirstGive = 'FIRST_GIVE',
  InviteHelp = 'INVITE_HELP',
  InviteRegister = 'INVITE_REGISTER',
  Consumption = 'CONSUMPTION',
}

export enum CardCollectionShareCodeType {
  CardCollection = 'CARD_COLLECTION',
  LotteryCode = 'LOTTERY_CODE',
  OpenBox = 'OPEN_BOX',
}

/** The popups of the card collection. */
export enum PopupTypeEnum {
  Rule = 'RULE',
  Gift = 'GIFT',
  GetCard = 'GET_CARD',
  GiveCard = 'GIVE_CARD',
  SendCard = 'SEND_CARD',
  SendInviteHelp = 'SEND_NVITE_HELP',
  AccessInviteHelp = 'ACCESS_INVITE_HELP',
  SendInviteRegister = 'SEND_INVITE_REGISTER',
  AccessInviteRegister = 'ACCESS_INVITE_REGISTER',
  None = 'NONE',
}

/** Where an uploaded picture belongs. */
export enum PictureType {
  MemberAvatar = 11,
  Comment = 13,
  AfterSale = 18,
  Website = 5,
  IdCard = 25,
}

export enum AdsPictureTypeEnum {
  SingleImageFixed = 'SINGLE_IMAGE_FIXED',
  MultipleImageCarousel = 'MULTIPLE_IMAGE_CAROUSEL',
}

/**
 * Carries the same five numbers as `PictureType` under other names, 11 for the member's picture
 * for example, so a number changed in one has to change in the other.
 */
export enum ImageType {
  MemberPic = 11,
  CommentPic = 13,
  ReturnPic = 18,
  WebPic = 5,
  IdCardPic = 25,
}

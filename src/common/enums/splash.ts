/** How often an advert may show at the start. */
export enum SplashAdsTriggerMode {
  /** So many times a day. */
  Daily = 'DAILY',
  EachTime = 'EACH_TIME',
  /** Once, and never again. */
  Permanent = 'PERMANENT',
}

export enum SplashContentType {
  Picture = 'PICTURE',
  Video = 'VIDEO',
}

export enum ImageSplashMode {
  /** All pictures in turn. */
  Carousel = 'CAROUSEL',
  /** One of them. */
  Random = 'RANDOM',
}

export enum SplashSkipPosition {
  RightTop = 'RIGHT_TOP',
  RightBottom = 'RIGHT_BOTTOM',
  LeftTop = 'LEFT_TOP',
  LeftBottom = 'LEFT_BOTTOM',
}

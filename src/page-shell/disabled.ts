/** What a page can do without. */
export enum Disabled {
  Share,
  ErrorBoundaries,
  ReachBottom,
  PullDownRefresh,
  ShareTimeline,
  Support,
}

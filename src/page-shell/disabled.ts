/** What a page can do without. */
export enum Disabled {
  Share,
  ErrorBoundaries,
  ShareTimeline,
}

/**
 * Seven numeric states, 101 to 107, so none of them is falsy.
 */
export enum LivePlayerStatus {
  OnAir = 101,
  Waiting = 102,
  End = 103,
  Forbidden = 104,
  Pause = 105,
  Exception = 106,
  Expired = 107,
}

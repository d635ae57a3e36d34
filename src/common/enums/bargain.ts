export enum BargainActivityExecuteStatus {
  NotStarted = 'NOT_STARTED',
  Started = 'STARTED',
  ComPlete = 'COMPLETE',
}

/** Of the bargaining that one member has begun. */
export enum BargainRecordStatus {
  Processing = 'PROCESSING',
  Fail = 'FAIL',
  Success = 'SUCCESS',
  Finish = 'FINISH',
}

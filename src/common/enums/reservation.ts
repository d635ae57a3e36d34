/**
 * Fixed texts for reserved services and their orders. `NotStarted` is 'NOTSTARTED' here, without
 * the underscore that mall activities use.
 */
export enum ReserveServiceStatus {
  Delete = 'DELETE',
  Enable = 'ENABLE',
  Disable = 'DISABLE',
}

export enum ReserveServiceExecuteStatus {
  NotStarted = 'NOTSTARTED',
  Started = 'STARTED',
  Complete = 'COMPLETE',
}

export enum ReserveServiceOrderStatus {
  All = 'ALL',
  Create = 'CREATE',
  Payment = 'PAYMENT',
  Receive = 'RECEIVE',
  Close = 'CLOSE',
  Cancel = 'CANCEL',
}

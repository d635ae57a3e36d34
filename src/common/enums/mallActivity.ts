/**
 * Fixed text values for mall activities, their registration, tickets, forms and ticket orders,
 * together with the Chinese labels of the order states. The label table takes its keys from the
 * order enum, so a changed value there carries its label along.
 */
export enum MallActivityType {
  SignUp = 'SIGN_UP',
  Exhibition = 'EXHIBITION',
  Notification = 'NOTIFICATION',
}

export enum MallActivityStatus {
  NotStarted = 'NOT_STARTED',
  Started = 'STARTED',
  Complete = 'COMPLETE',
}

/**
 * `Null` is the text 'NULL', which is truthy, so a check for null does not catch it.
 */
export enum RegistrationStatus {
  Null = 'NULL',
  NotStarted = 'NOT_STARTED',
  Started = 'STARTED',
  Complete = 'COMPLETE',
}

export enum MallActivityTicketType {
  Round = 'ROUND',
  Activity = 'ACTIVITY',
}

export enum MallActivityTicketPurchaseTimeLimitTimeType {
  DayTime = 'DAY_TIME',
  BeforeBegin = 'BEFORE_BEGIN',
  AfterBegin = 'AFTER_BEGIN',
  BeforeEnd = 'BEFORE_END',
}

export enum MallActivityTicketPurchaseTimeLimitTimeUnit {
  Day = 'DAY',
  Hour = 'HOUR',
}

export enum MallActivityCustomFormType {
  Input = 'INPUT',
  Textarea = 'TEXTAREA',
  Radio = 'RADIO',
  Checkbox = 'CHECKBOX',
}

export enum MyTicketPurchaseOrderStatus {
  WaitPay = 'WAIT_PAY',
  WaitAudit = 'WAIT_AUDIT',
  WaitJoin = 'WAIT_JOIN',
  Consumed = 'CONSUMED',
  Canceled = 'CANCELED',
  AuditRejected = 'AUDIT_REJECTED',
  Closed = 'CLOSED',
}

/**
 * The key type is plain `string`, so the compiler does not ask for a label when a status is added,
 * and a status without an entry reads as undefined.
 */
export const MyTicketPurchaseOrderStatusText: Record<string, string> = {
  [MyTicketPurchaseOrderStatus.WaitPay]: '待支付',
  [MyTicketPurchaseOrderStatus.WaitAudit]: '待审核',
  [MyTicketPurchaseOrderStatus.WaitJoin]: '待参与',
  [MyTicketPurchaseOrderStatus.Consumed]: '已参与',
  [MyTicketPurchaseOrderStatus.Canceled]: '已取消',
  [MyTicketPurchaseOrderStatus.AuditRejected]: '审核不通过',
  [MyTicketPurchaseOrderStatus.Closed]: '已关闭',
}

/**
 * Not interchangeable with `MyTicketPurchaseOrderStatus`: this one has WAIT_CONSUME where that one
 * has WAIT_JOIN, and it has no value for a rejected audit or a closed order.
 */
export enum MyTicketPurchaseOrderRequestStatus {
  WaitPay = 'WAIT_PAY',
  WaitAudit = 'WAIT_AUDIT',
  WaitConsume = 'WAIT_CONSUME',
  Consumed = 'CONSUMED',
  Canceled = 'CANCELED',
}

export enum ActivityOrderStatus {
  All = 'ALL',
}

export enum EntranceCouponInfoStatus {
  Enabled = 'ENABLED',
}

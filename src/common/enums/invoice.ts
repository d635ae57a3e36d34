export enum InvoiceType {
  Normal = 'NORMAL',
  Special = 'SPECIAL',
  Paper = 'PAPER',
}

export enum InvoiceTitleType {
  Personal = 'PERSONAL',
  Company = 'COMPANY',
}

export enum InvoiceStatus {
  NotInvoiced = 'NOT_INVOICED',
  Invoiced = 'INVOICED',
  Invoicing = 'INVOICING',
  Changed = 'CHANGED',
  Changing = 'CHANGING',
  ChangingFailed = 'CHANGING_FAILED',
  InvoicingFailed = 'INVOICING_FAILED',
  RedFlushed = 'RED_FLUSHED',
}

export enum InvoiceOrderType {
  All = 'ALL',
  Normal = 'NORMAL',
  Parking = 'PARKING',
  PosReceipt = 'POS_RECEIPT',
}

export enum InvoiceConfigType {
  Goods = 'GOODS',
  Service = 'SERVICE',
  PosReceipt = 'POS_RECEIPT',
}

export enum InvoiceContentType {
  ProductDetail = 'PRODUCT_DETAIL',
  ProductCategory = 'PRODUCT_CATEGORY',
}

export enum InvoiceApplyParamsType {
  Edit = 'Edit',
  Apply = 'Apply',
  Change = 'Change',
  ChangeFailAply = 'ChangeFailAply',
  MakeUp = 'MakeUp',
  Scan = 'Scan',
}

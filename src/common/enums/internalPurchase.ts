export enum InternalPurchaseCertificationType {
  Email = 'EMAIL',
  Mobile = 'MOBILE',
}

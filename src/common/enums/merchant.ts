/** The kinds of a merchant's tags. */
export enum MerchantGuideLeftTypes {
  Category = 'CATEGORY_TAG',
  Activity = 'ACTIVITY_TAG',
  Service = 'SERVICE_TAG',
}

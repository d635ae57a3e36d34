export enum MerchantInfoMode {
  /** Under the merchant's picture. */
  One,
  /** Row by row, without a picture. */
  Two,
}

export enum MerchantInfoController {
  Guide = 'guide',
  Telephone = 'telephone',
  Consult = 'consult',
  Description = 'description',
  Jointhebrand = 'jointhebrand',
}

/** The texts of the invitation to join the merchant's own membership. */
export interface AgreementContent {
  invitationCopy?: string
  /** The agreement's title. */
  privacyAgreement?: string
  agreementDescription?: string
}

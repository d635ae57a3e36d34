import { type Answer, type CallOptions, getRecord } from '../client'

/** The codes are renewed by themselves, and the card tells where none has come. */
const toldByCard: CallOptions = { ignoreNetworkError: true, ignoreServiceError: true }

/** The text of the QR code that a till scans; it is good for a short while. */
export const getMembersMineQrcode = (): Answer<{ code: string }> =>
  getRecord('/NUBRA-MEMBER/front/members/mine/qrcode', {}, toldByCard)

export const getMembersMineBarCode = (): Answer<{ barCode: string }> =>
  getRecord('/NUBRA-MEMBER/front/members/mine/bar_code', {}, toldByCard)

import { type Answer, getRecord, leftToCaller } from '../client'

/** The text of the QR code that a till scans; it is good for a short while. */
export const getMembersMineQrcode = (): Answer<{ code: string }> =>
  getRecord('/NUBRA-MEMBER/front/members/mine/qrcode', {}, leftToCaller)

export const getMembersMineBarCode = (): Answer<{ barCode: string }> =>
  getRecord('/NUBRA-MEMBER/front/members/mine/bar_code', {}, leftToCaller)

import { type Answer, get } from '../client'

/** The text of the QR code that a till scans; it is good for a short while. */
export const getMembersMineQrcode = (): Answer<{ code: string }> =>
  get('/NUBRA-MEMBER/front/members/mine/qrcode', {}, { ignoreNetworkError: true })

export const getMembersMineBarCode = (): Answer<{ barCode: string }> =>
  get('/NUBRA-MEMBER/front/members/mine/bar_code', {}, { ignoreNetworkError: true })

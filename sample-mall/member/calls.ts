import type { Domain } from '../wire'
import { accountSecurity } from './accountSecurity'
import { agreement } from './agreement'
import { captcha } from './captcha'
import { checkIn } from './checkIn'
import { closing } from './closing'
import { memberAccount } from './memberAccount'
import { memberAsset } from './memberAsset'
import { memberCardLevel } from './memberCardLevel'
import { memberCode } from './memberCode'
import { memberGift } from './memberGift'
import { passport } from './passport'
import { profileInfo } from './profileInfo'
import { sms } from './sms'
import { styleLabel } from './styleLabel'

export const memberCalls: Domain[] = [
  accountSecurity,
  agreement,
  captcha,
  checkIn,
  closing,
  memberAccount,
  memberAsset,
  memberCardLevel,
  memberCode,
  memberGift,
  passport,
  profileInfo,
  sms,
  styleLabel,
]

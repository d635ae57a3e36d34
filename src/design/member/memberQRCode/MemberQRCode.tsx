import { useEffect } from 'react'

import { Modal } from '@/components/overlays/Modal'
import { captureException } from '@/services/errorReporter'
import { getMembersMineBarCode, getMembersMineQrcode } from '@/services/member/memberCode'
import { checkMemberCardExist } from '@/session/member/memberCard'
import { saveProfile } from '@/session/member/profile'
import { dispatch, getState } from '@/store/store'
import { isTebrin } from '@/store/tenant'

import { MemberCodeCard } from './MemberCodeCard'
import { useMemberCodes } from './useMemberCodes'

interface Props {
  isOpened?: boolean
  onClose?: () => void
  /** It is out of sight. */
  onDismiss?: () => void
}

async function loadCodes(signal: AbortSignal) {
  checkMemberCardExist().catch(captureException)
  const { code } = (await getMembersMineQrcode()).data
  if (signal.aborted) return { code }
  const { barCode } = (await getMembersMineBarCode()).data
  // Analytics hears anew who shows a code.
  const { entity: profile } = getState().profile
  if (profile) dispatch(saveProfile(profile))
  return { code, barCode }
}

const period = () =>
  isTebrin() ? { time: 10_000, validity: '10秒内有效' } : { time: 120_000, validity: '两分钟内有效' }

/** The member's code and bar code over the page. They are kept fresh as long as the component is there. */
export default function MemberQRCode({ isOpened = false, onClose = () => {}, onDismiss }: Props) {
  const { time, validity } = period()
  const load = useMemberCodes(loadCodes, time, isOpened)
  const { reload } = load
  useEffect(() => {
    if (isOpened) void reload()
  }, [isOpened, reload])
  return (
    <Modal visible={isOpened} animation="fade" label="会员码" onLeave={onClose} onDismiss={onDismiss}>
      <MemberCodeCard load={load} validity={validity} onClose={onClose} />
    </Modal>
  )
}

import { useLoad } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { Id } from '@/services/client'
import { getContentUserInfo } from '@/services/content/contentUser'
import { captureException } from '@/services/errorReporter'

/** A member's identity symbol, in the bottom right corner of what it stands in. */
export function MemberMark({ memberId }: { memberId?: Id | null }) {
  const look = useLook()
  const id = String(memberId || '')
  const { data } = useLoad(
    id !== '' && (async () => (await getContentUserInfo(id)).data),
    [id],
    captureException,
    { keep: true },
  )
  return data?.identitySymbolUrl ? (
    <ImagePlus src={data.identitySymbolUrl} alt="认证标识" style={look.mark} />
  ) : null
}

const useLook = createLook({
  mark: { position: 'absolute', right: 0, bottom: 0, width: 32, height: 32, borderRadius: 16 },
})

import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { previewPictures } from '@/components/pictures/PictureViewer'
import { LoadFailure } from '@/components/states/LoadFailure'
import { MallLine } from '@/features/receipts/MallLine'
import { Disabled } from '@/page-shell/disabled'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { MemberError } from '@/platform/MemberError'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { getCommentsId } from '@/services/receipts/offlineOrderComment'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { Stars } from '../../Stars'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/offline-order-comment/pages/detail/index': { id: Id }
  }
}

async function loadComment(id: string) {
  const { data } = await getCommentsId({ id })
  if (!data?.id) throw new MemberError('没有找到这条评价')
  return data
}

function OfflineOrderCommentDetail() {
  const look = useLook()
  const { id = '' } = usePageQuery<'/subpackages/offline-order-comment/pages/detail/index'>()
  const load = useLoad(useLoginNeeded() && (() => loadComment(id)), [id], requestErrorHandler)
  useLoadingIndicator(load.loading)
  if (load.failed) return <LoadFailure error={load.error} onRetry={load.reload} />

  const comment = load.data ?? {}
  const pictures = comment.pictures?.flatMap(({ url }) => url ?? []) ?? []
  return (
    <View style={look.card}>
      <MallLine name={comment.subsiteVo?.name} />
      {comment.commentItems?.map(({ name, starScore }) => (
        <Fact key={name} label={name}>
          <Stars label={name ?? ''} score={starScore ?? undefined} size="small" />
        </Fact>
      ))}
      <Fact label="小票编号">
        <Text style={look.faint}> {comment.posReceiptNo} </Text>
      </Fact>
      <Fact label="订单时间">
        <Text style={look.faint}> {comment.createTime} </Text>
      </Fact>
      {comment.content ? <Text style={look.content}>{comment.content}</Text> : null}
      {pictures.length > 0 && (
        <View style={look.pictures}>
          {pictures.map((url, index) => (
            <ImagePlus
              key={url}
              src={url}
              alt={`查看第${index + 1}张图片`}
              mode="aspectFill"
              style={look.picture}
              onClick={() => previewPictures(pictures, index)}
            />
          ))}
        </View>
      )}
      {comment.businessReplyContent ? (
        <View style={look.reply}>
          <Text style={[look.faint, look.label]}>商家回复</Text>
          <Text style={look.replyText}>{comment.businessReplyContent}</Text>
        </View>
      ) : null}
    </View>
  )
}

function Fact({ label, children }: { label: string | null; children: ReactNode }) {
  const look = useLook()
  return (
    <View style={look.fact}>
      <Text style={[look.faint, look.label]}>{label}</Text>
      {children}
    </View>
  )
}

const useLook = createLook({
  card: {
    gap: 20,
    margin: 30,
    paddingHorizontal: 30,
    paddingBottom: 30,
    borderRadius: 15,
    backgroundColor: '#fff',
  },
  fact: { flexDirection: 'row', alignItems: 'center' },
  faint: { fontSize: 24, lineHeight: 36, color: '#666666' },
  label: { minWidth: 120 },
  content: { fontSize: 26, lineHeight: 40, color: '#000' },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  picture: { width: 200, height: 200, borderRadius: 10, backgroundColor: '#f6f6f6' },
  reply: { flexDirection: 'row', marginTop: 10, paddingTop: 24, borderTopWidth: 1, borderColor: '#e3e3e3' },
  replyText: { flex: 1, fontSize: 24, lineHeight: 36, color: '#000' },
})

export default withBasicPage([Disabled.Share])(withBasicTheme({ support: false })(OfflineOrderCommentDetail))

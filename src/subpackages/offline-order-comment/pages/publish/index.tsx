import { View } from 'react-native'

import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { UploadList } from '@/components/uploads/UploadList'
import { MallLine } from '@/features/receipts/MallLine'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Id } from '@/services/client'

import { CommentText } from './CommentText'
import { dimensions } from './dimensions'
import { DimensionScore } from './DimensionScore'
import { useCommentForm, useExistingComment, useMallName } from './useCommentForm'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/offline-order-comment/pages/publish/index': {
      id: Id
      orderNo?: string | null
      posReceiptNo?: string | null
      subsiteId?: Id
      subsiteName?: string | null
    }
  }
}

function OfflineOrderCommentPublish() {
  const look = useLook()
  const mall = useMallName()
  const { verdicts, setVerdicts, content, setContent, uploads, addPictures, submit } = useCommentForm()
  useExistingComment()
  return (
    <>
      <ScrollArea>
        <View style={look.card}>
          <MallLine name={mall} />
          <View style={look.scores}>
            {dimensions.map((dimension) => (
              <DimensionScore
                key={dimension.id}
                dimension={dimension}
                verdict={verdicts[dimension.id]}
                onChange={(verdict) => setVerdicts((others) => ({ ...others, [dimension.id]: verdict }))}
              />
            ))}
          </View>
          <CommentText content={content} onChange={setContent} />
          <UploadList
            uploads={uploads}
            addIcon="offline-order-comment/photo.png"
            removeIcon="offline-order-comment/delete.png"
            onAdd={addPictures}
          />
        </View>
      </ScrollArea>
      <SafeAreaFooter>
        <ThemeButton style={look.submit} onPress={submit.run}>
          提交
        </ThemeButton>
      </SafeAreaFooter>
    </>
  )
}

const useLook = createLook({
  card: {
    gap: 28,
    margin: 30,
    paddingHorizontal: 30,
    paddingBottom: 30,
    borderRadius: 15,
    backgroundColor: '#fff',
  },
  scores: { gap: 28, paddingBottom: 28, borderBottomWidth: 1, borderColor: '#e3e3e3' },
  submit: { minHeight: 84, marginVertical: 16, marginHorizontal: 30, fontSize: 30 },
})

export default withBasicPage([Disabled.Share])(OfflineOrderCommentPublish)

import { sleep } from '@/common/pure/promises'
import { useAction } from '@/components/hooks/useAction'
import { useLeave } from '@/components/hooks/useLeave'
import { UPLOAD_TIMED_OUT } from '@/platform/media/postFile'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import type { Id } from '@/services/client'
import { putShareGoodByDraft, putShareGoodByNote } from '@/services/content/notePublishing'
import { captureException } from '@/services/errorReporter'
import { reportAndTell } from '@/session/reportAndTell'
import { Sensors } from '@/session/tracking/analytics'
import { NoteType, SensorsEvent, SubmitType } from '@/session/tracking/analyticsVocabulary'
import { getState } from '@/store/store'

import { buildNoteBody } from './buildNoteBody'
import { findGap, type NoteForm, type Submission } from './noteForm'
import { type Origin, publishNote, saveDraft } from './sendNote'
import type { LinkedGoods } from './useLinkedGoods'

const submissions = {
  save: { send: saveDraft, linkGoods: putShareGoodByDraft, success: '草稿保存成功' },
  publish: { send: publishNote, linkGoods: putShareGoodByNote, success: '发布成功' },
}

const askToSave = async () =>
  (await showDialog({ content: '确认保存笔记至草稿箱吗？', confirmText: '保存', cancelText: '取消' })).confirm

function tellUploadFailure(error: Error & { errCode?: string }, { fileType }: NoteForm) {
  captureException(error)
  showToast({
    title: fileType === 'video' && error.errCode === UPLOAD_TIMED_OUT ? error.message : '上传失败',
  })
}

const tellFailure = (error: unknown) => reportAndTell(error, '服务器开小差了')

/** Publishes the form, or keeps it as a draft, and leaves the page. */
export function useSubmit(form: NoteForm, origin: Origin, { unionProduct, goods }: LinkedGoods) {
  const leave = useLeave()
  const opener = usePageInstance().record as { callback?: () => void } | undefined

  function track(submitType: SubmitType, noteId: Id) {
    const hasTopic = form.topics.length > 0
    Sensors.track(SensorsEvent.NotePublish, {
      note_id: noteId,
      note_name: form.title,
      note_type: form.fileType === 'video' ? NoteType.Video : NoteType.Picture,
      note_author: getState().member.entity?.nickName,
      note_push_type: '',
      if_goods: unionProduct,
      note_goods_num: goods.length,
      if_topic: hasTopic,
      ...(hasTopic && { note_topic: form.topics.map(({ name }) => name) }),
      if_area: !!form.address,
      submit_type: submitType,
    })
  }

  const action = useAction(async (submission: Submission) => {
    if (submission === 'save' && !(await askToSave())) return
    const { send, linkGoods, success } = submissions[submission]
    const id = await showLoadingWhile({ mask: true }, async () => {
      const body = await buildNoteBody(form).catch((error) => tellUploadFailure(error, form))
      return body ? send(body, origin) : undefined
    })
    if (id === undefined) return

    if (unionProduct) linkGoods(id, { goodsIds: goods.map(({ goodsId }) => goodsId) }).catch(captureException)
    showToast({ title: success, duration: 2000 })
    if (submission === 'save') {
      if (!origin.draftId) track(SubmitType.SaveDraft, origin.noteId ?? '')
      return leave()
    }
    track(SubmitType.PublishNote, id)
    if (!origin.noteId) await sleep(1000)
    await leave()
    opener?.callback?.()
  }, tellFailure)

  function submit(submission: Submission) {
    const gap = findGap(form, submission)
    if (gap) showToast({ title: gap })
    else void action.run(submission)
  }

  return { submit, isSubmitting: action.running }
}

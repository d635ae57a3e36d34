import { AuditStatus } from '@/common/enums/content'
import { contentUploadImage, contentUploadVideo } from '@/session/uploads/objectStorage'

import { NO_TOPIC } from '../../components/pickers/noteChoices'
import { buildNoteBody } from './buildNoteBody'
import { emptyForm, findGap, formOf, withFiles, withTopic } from './noteForm'

jest.mock('@/session/uploads/objectStorage')

const video = {
  id: 5,
  url: 'old.mp4',
  coverId: 6,
  coverUrl: 'old.png',
  width: 3,
  height: 4,
  videoDuration: 12,
}
const filmed = formOf({
  id: 1,
  title: '题',
  content: '文',
  contentType: 'VIDEO',
  auditStatus: AuditStatus.Success,
  video,
})
const picked = (url: string, sequence = 1) => ({ id: '', url, sequence, isAdd: true })

test('a video that is kept goes back as it came', async () => {
  expect((await buildNoteBody(filmed)).video).toEqual({ ...video, videoDuration: '12' })
})

test('a removed video takes its cover along, also out of the body', async () => {
  jest.mocked(contentUploadVideo).mockResolvedValue([{ id: 7, imgPath: 'new.mp4', videoDuration: '3' }])
  const emptied = withFiles(filmed, [], 'video')
  expect(emptied.fileType).toBe('all')
  const { video: sent } = await buildNoteBody(withFiles(emptied, [picked('file:///new.mp4')], 'video'))
  expect(sent).toEqual({ id: 7, url: 'new.mp4', videoDuration: '3' })
})

test('only new pictures are uploaded, and follow the kept ones', async () => {
  jest.mocked(contentUploadImage).mockResolvedValue([{ id: 9, imgPath: 'new.png', width: 1, height: 2 }])
  const kept = { id: 8, url: 'kept.png', sequence: 1, isAdd: false }
  const body = await buildNoteBody(withFiles(emptyForm, [kept, picked('file:///a.png', 2)], 'image'))
  expect(body.pictures).toEqual([
    { id: 8, url: 'kept.png', sequence: 1 },
    { id: 9, url: 'new.png', sequence: 2, width: 1, height: 2 },
  ])
  expect(body).not.toHaveProperty('plateId')
})

test('a plate without a topic sends no topic', async () => {
  const body = await buildNoteBody(withTopic(filmed, { ...NO_TOPIC, plateId: 621 }))
  expect(body).toMatchObject({ topicIds: [], plateId: 621 })
})

test.each([
  [{ filePaths: [] }, '请选择图片或视频', '请选择图片或视频'],
  [{ title: '', content: '' }, '请输入笔记标题', undefined],
  [{ content: '' }, '请输入笔记内容', undefined],
  [{ videoCoverPath: null }, '请上传视频封面', undefined],
  [{}, undefined, undefined],
])('a form with %j: publishing says %s, saving %s', (lack, onPublish, onSave) => {
  const form = { ...filmed, ...lack }
  expect([findGap(form, 'publish'), findGap(form, 'save')]).toEqual([onPublish, onSave])
})

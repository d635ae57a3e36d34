import { type Refusal, requestPermission } from '@/platform/device/permissions'
import { saveToAlbum } from '@/platform/media/files'
import { showToast } from '@/platform/overlays/toast'
import { captureException } from '@/services/errorReporter'

const NOT_SAVED = '保存失败'

export const posterRefusal: Refusal = { title: '请进行授权', content: '必须正确授权后才可以保存海报' }

/** Asks for the album, saves the file that is then made, and tells the member how it went. Gives whether it is saved. */
export async function savePictureToAlbum(
  makeFile: () => Promise<string>,
  refusal?: Refusal,
  noFileText = NOT_SAVED,
) {
  let failure = NOT_SAVED
  try {
    if (!(await requestPermission('album', refusal))) return false
    failure = noFileText
    const file = await makeFile()
    failure = NOT_SAVED
    await saveToAlbum(file)
    showToast({ title: '保存成功', icon: 'success' })
    return true
  } catch (error) {
    captureException(error)
    showToast({ title: failure })
    return false
  }
}

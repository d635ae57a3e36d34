import { useState } from 'react'
import { Platform } from 'react-native'

import { sleep } from '@/common/pure/promises'
import { useAction } from '@/components/hooks/useAction'
import { explainAlbumUse } from '@/components/uploads/explainAlbumUse'
import { pickPictures, pickVideo, type Source } from '@/platform/media/album'
import { isAlbum, isCamera } from '@/platform/media/pictureFiles'
import { showLoadingWhile } from '@/platform/overlays/loading'

import { type FileKind, numbered, type PickedFile } from './pickedFile'

export type MediaSource = Source | 'video' | 'cover'

/** A dialog that has just been answered must be gone before the phone's picker comes. */
const PAUSE = 200

const asNew = ({ path, name }: { path: string; name: string }): PickedFile => ({
  id: '',
  url: path,
  name,
  sequence: 1,
  width: 0,
  height: 0,
  isAdd: true,
})

const isAllowed = async (source: MediaSource) =>
  (await isAlbum()) && (source !== 'camera' || (await isCamera()))

/** Older browsers do not tell that their picker was closed without a choice: a mask would stay. */
const maskWhile = (work: () => Promise<void>) =>
  Platform.OS === 'web' ? work() : showLoadingWhile({ mask: true }, work)

/** Gets pictures, a video or its cover from the phone. */
export function useMediaChoice(
  held: PickedFile[],
  count: number,
  onChange: (files: PickedFile[], kind: FileKind) => void,
) {
  const [isSheetOpen, setSheetOpen] = useState(false)

  async function chooseImage(source: Source) {
    await sleep(PAUSE)
    const picked = await pickPictures({ count: count - held.length, from: [source] })
    if (!picked.length) return
    onChange(numbered([...held, ...picked.map(asNew)]), 'image')
    setSheetOpen(false)
  }

  async function chooseVideo() {
    await sleep(PAUSE)
    const video = await pickVideo({ from: ['album'] }).finally(() => setSheetOpen(false))
    if (!video) return
    const videoDuration = String(Math.floor(video.duration ?? 0))
    onChange([{ ...asNew(video), videoDuration, size: video.size }], 'video')
  }

  async function chooseVideoCover() {
    const [cover] = await pickPictures({ count: 1, from: ['album'] })
    if (cover) onChange([asNew(cover)], 'videoCover')
  }

  const choose = useAction(async (source: MediaSource) => {
    if (!(await isAllowed(source))) {
      setSheetOpen(false)
      if (!(await explainAlbumUse())) return
    }
    if (source === 'video') await maskWhile(chooseVideo)
    else if (source === 'cover') await chooseVideoCover()
    else await chooseImage(source)
  }, '选择文件失败')

  return { isSheetOpen, setSheetOpen, choose: choose.run }
}

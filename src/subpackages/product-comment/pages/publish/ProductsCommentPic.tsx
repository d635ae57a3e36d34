import { useState } from 'react'

import { createLook } from '@/components/look'
import { UploadList } from '@/components/uploads/UploadList'
import type { Uploads } from '@/components/uploads/useUploads'
import { showLoadingWhile } from '@/platform/overlays/loading'

import { CommentPicSelectorPopup } from './CommentPicSelectorPopup'

/** The photos of one review. */
export function ProductsCommentPic<Stored>({ uploads }: { uploads: Uploads<Stored> }) {
  const look = useLook()
  const [isOpened, setOpened] = useState(false)

  function upload(paths: string[]) {
    setOpened(false)
    void showLoadingWhile({ title: '图片上传中~', mask: true }, () => uploads.add(paths))
  }

  return (
    <>
      <UploadList
        uploads={uploads}
        addText="添加照片"
        addStyle={uploads.entries.length === 0 && look.wide}
        onAdd={() => setOpened(true)}
      />
      <CommentPicSelectorPopup
        isOpened={isOpened}
        count={uploads.room}
        onSuccess={upload}
        onClose={() => setOpened(false)}
      />
    </>
  )
}

const useLook = createLook({ wide: { width: '100%' } })

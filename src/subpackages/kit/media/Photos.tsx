import { PictureType } from '@/common/enums/picture'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { previewPictures } from '@/components/pictures/PictureViewer'
import { UploadList } from '@/components/uploads/UploadList'
import { useUploads } from '@/components/uploads/useUploads'
import { contentUploadImage } from '@/session/uploads/objectStorage'
import { uploadPicture } from '@/session/uploads/uploadPicture'

import { goodsFrom } from '../lists/samples'
import { Sample, Section } from '../Section'

const goods = goodsFrom(0, 3)
const pictures = goods.map(({ picture }) => picture)

export function Photos() {
  const look = useLook()
  const review = useUploads({ limit: 6, upload: (path) => uploadPicture(PictureType.Comment, path) })
  const note = useUploads({ limit: 3, upload: async (path) => (await contentUploadImage(path))[0] })
  const sizes = note.stored.map(({ width, height }) => [width, height].join('×'))
  return (
    <Section title="图片">
      <Sample title="点开看大图，双击或双指放大">
        {goods.map(({ id, name, picture }, index) => (
          <ImagePlus
            key={id}
            src={picture}
            alt={name}
            style={look.picture}
            onClick={() => previewPictures(pictures, index)}
          />
        ))}
      </Sample>
      <Sample title={`评价照片，登录后可上传：已传 ${review.stored.length} 张`}>
        <UploadList uploads={review} addText="添加照片" style={look.list} />
      </Sample>
      <Sample title={['笔记图片，直传对象存储', ...sizes].join(' ')}>
        <UploadList uploads={note} style={look.list} />
      </Sample>
    </Section>
  )
}

const useLook = createLook({ picture: { width: 190, height: 190, borderRadius: 16 }, list: { flex: 1 } })

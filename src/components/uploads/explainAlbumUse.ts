import { showDialog } from '@/platform/overlays/dialog'

const content =
  '我们需要您的相机/相册权限，以便您可以上传图片/照片/视频用于售后服务、发布笔记、申请分销员、意见反馈、修改头像以及商品评论'

/** Says what the album is needed for, before the phone asks for it. Gives whether the member goes on. */
export const explainAlbumUse = async () => (await showDialog({ title: '相机/相册权限说明', content })).confirm

import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { ossPictureSize } from '@/common/pure/pictureSize'
import { createLook } from '@/components/look'
import { Avatar } from '@/components/pictures/Avatar'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { scaled, useWindow } from '@/platform/window'
import type { Id } from '@/services/client'
import { getImageUrlByGlobal } from '@/store/theme'

export enum NoteItemMandleMode {
  Link = 'Link',
  /** A bin in place of the heart. */
  Delete = 'Delete',
}

export interface NoteItemProps {
  id: Id
  coverUrl?: string | null
  /** Only their ratio counts. Without them the cover is as tall as its picture is. */
  coverWidth?: number | null
  coverHeight?: number | null
  contentType: string
  title?: string | null
  avatarUrl?: string | null
  identityIconUrl?: string | null
  nickName?: string | null
  isMemberLike?: boolean | null
  likeCount?: number | string | null
  /** How often it was read; shown on the cover. */
  viewCount?: number | null
  handleMode?: NoteItemMandleMode
  customStyle?: StyleProp<ViewStyle>
  onClickItem?: (id: Id, contentType: string, title: string) => void
  /** Is told whether the note was liked before the tap. */
  onChangeLikeStatus?: (id: Id, isMemberLike: boolean) => void
  /** Without it, a tap on the author is one on the card. */
  onClickAuthor?: () => void
  onDelete?: (id: Id) => void
}

/** In design pixels. */
export const NOTE_COLUMN_WIDTH = 334
/** In points, on any screen. */
const NOTE_COVER_MAX_HEIGHT = 300

/** A note in a feed of two columns. */
export function NoteItem(note: NoteItemProps) {
  const look = useLook()
  const { id, contentType, title, viewCount, handleMode, customStyle, onClickItem } = note
  return (
    <Pressable
      accessible={false}
      role="link"
      style={[look.card, customStyle]}
      onPress={() => onClickItem?.(id, contentType, title ?? '')}
    >
      <View>
        <NoteCover {...note} />
        {typeof viewCount === 'number' && (
          <View style={look.viewer}>
            <ImagePlus src={getImageUrlByGlobal('content/view.png')} alt="浏览" style={look.eye} />
            <Text style={look.views}>{viewCount}</Text>
          </View>
        )}
      </View>
      {contentType === 'VIDEO' && (
        <ImagePlus src={getImageUrlByGlobal('content/icon_palyer.png')} alt="视频" style={look.play} />
      )}
      {!!title && (
        <Text numberOfLines={2} style={look.title}>
          {title}
        </Text>
      )}
      <View style={look.foot}>
        <Author {...note} />
        {handleMode === NoteItemMandleMode.Delete ? <Bin {...note} /> : <Heart {...note} />}
      </View>
    </Pressable>
  )
}

function Author({ avatarUrl, identityIconUrl, nickName, onClickAuthor }: NoteItemProps) {
  const look = useLook()
  const author = (
    <>
      <View>
        <Avatar src={avatarUrl ?? undefined} size={28} />
        {!!identityIconUrl && <ImagePlus src={identityIconUrl} style={look.identity} />}
      </View>
      <Text numberOfLines={1} style={look.nickName}>
        {nickName}
      </Text>
    </>
  )
  if (!onClickAuthor) return <View style={look.author}>{author}</View>
  return (
    <Pressable
      role="link"
      aria-label={`${nickName ?? '作者'}的主页`}
      hitSlop={8}
      style={look.author}
      onPress={onClickAuthor}
    >
      {author}
    </Pressable>
  )
}

function Bin({ id, title, onDelete }: NoteItemProps) {
  const look = useLook()
  if (!onDelete) return null
  return (
    <Pressable
      role="button"
      aria-label={`删除 ${title ?? ''}`.trim()}
      style={look.bin}
      onPress={() => onDelete(id)}
    >
      <ImagePlus src={getImageUrlByGlobal('content/note-drafts-delete.png')} style={look.heart} />
    </Pressable>
  )
}

function NoteCover({ title, coverUrl, coverWidth, coverHeight }: NoteItemProps) {
  const look = useLook()
  const width = scaled(NOTE_COLUMN_WIDTH, useWindow().width)
  const height =
    coverWidth && coverHeight
      ? Math.min((width * coverHeight) / coverWidth, NOTE_COVER_MAX_HEIGHT)
      : undefined
  if (!coverUrl) return <View style={[look.cover, { width, height: height ?? width }]} />
  return (
    <ImagePlus
      src={ossPictureSize(coverUrl, { width: Math.ceil(width) * 2 })}
      alt={title ? undefined : '笔记'}
      mode={height === NOTE_COVER_MAX_HEIGHT ? 'aspectFill' : 'widthFix'}
      style={[look.cover, { width, height }]}
    />
  )
}

function Heart({ id, isMemberLike, likeCount, onChangeLikeStatus }: NoteItemProps) {
  const look = useLook()
  const picture = isMemberLike ? 'content/note-like-active.png' : 'content/note-like-light.png'
  return (
    <Pressable
      role="button"
      aria-label={`${isMemberLike ? '取消点赞' : '点赞'} ${likeCount ?? 0}`}
      hitSlop={8}
      style={look.like}
      onPress={() => onChangeLikeStatus?.(id, !!isMemberLike)}
    >
      <ImagePlus src={getImageUrlByGlobal(picture)} style={look.heart} />
      <Text style={look.count}>{likeCount ?? 0}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  card: {
    width: NOTE_COLUMN_WIDTH,
    paddingBottom: 32,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  cover: { borderRadius: 16, backgroundColor: '#f2f2f2' },
  play: { position: 'absolute', top: 14, right: 14, width: 36, height: 36 },
  title: { marginTop: 16, marginHorizontal: 16, fontSize: 28, lineHeight: 44, color: '#000' },
  viewer: {
    position: 'absolute',
    left: 12,
    bottom: 12,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 20,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  eye: { width: 26, height: 26 },
  views: { marginLeft: 6, fontSize: 22, color: '#fff' },
  foot: { height: 56, marginTop: 16, marginHorizontal: 16, flexDirection: 'row', alignItems: 'center' },
  author: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  // Browsers know no `hitSlop`.
  bin: { margin: -32, padding: 32 },
  identity: { position: 'absolute', right: 0, bottom: 0, width: 20, height: 20, borderRadius: 10 },
  nickName: { flex: 1, marginHorizontal: 8, fontSize: 24, lineHeight: 36, color: '#666666' },
  like: { height: '100%', flexDirection: 'row', alignItems: 'center' },
  heart: { width: 32, height: 32 },
  count: { marginLeft: 4, fontSize: 24, lineHeight: 36, color: '#000' },
})

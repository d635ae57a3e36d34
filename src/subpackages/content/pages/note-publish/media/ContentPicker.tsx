import { useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { previewPictures } from '@/components/pictures/PictureViewer'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityTheme } from '@/store/theme'

import { MediaSheet } from './MediaSheet'
import { type FileKind, type FileType, numbered, type PickedFile } from './pickedFile'
import { useMediaChoice } from './useMediaChoice'
import { VideoPreview } from './VideoPreview'

interface Props {
  files: PickedFile[]
  type: FileType
  videoCover: PickedFile | null
  /** The most pictures that a note may have. */
  count: number
  onChange: (files: PickedFile[], kind: FileKind) => void
}

/** The strip in which a note's pictures, or its video, are gathered. It uploads nothing. */
export function ContentPicker({ files, type, videoCover, count, onChange }: Props) {
  const look = useLook()
  const { isSheetOpen, setSheetOpen, choose } = useMediaChoice(files, count, onChange)
  const urls = files.map(({ url }) => url)
  const video = type === 'video' ? files[0] : undefined
  // By its place: the same picture may have been chosen twice.
  const removePicture = (index: number) =>
    onChange(numbered(files.filter((_, place) => place !== index)), 'image')

  return (
    <>
      <ScrollArea horizontal style={look.strip} contentContainerStyle={look.tiles}>
        {type === 'image' &&
          urls.map((url, index) => (
            <View key={index} style={look.tile}>
              <ImagePlus
                src={url}
                alt={`第${index + 1}张图片`}
                style={StyleSheet.absoluteFill}
                onClick={() => previewPictures(urls, index)}
              />
              <Remove label={`删除第${index + 1}张图片`} onPress={() => removePicture(index)} />
            </View>
          ))}
        {video && (
          <VideoTile
            video={video}
            cover={videoCover}
            onChooseCover={() => choose('cover')}
            onRemove={() => onChange([], 'video')}
          />
        )}
        {!video && files.length < count && <AddTile onPress={() => setSheetOpen(true)} />}
      </ScrollArea>
      <MediaSheet
        visible={isSheetOpen}
        offersVideo={type !== 'image'}
        onChoose={choose}
        onClose={() => setSheetOpen(false)}
      />
    </>
  )
}

interface VideoTileProps {
  video: PickedFile
  cover: PickedFile | null
  onChooseCover: () => void
  onRemove: () => void
}

function VideoTile({ video, cover, onChooseCover, onRemove }: VideoTileProps) {
  const look = useLook()
  const [isPreviewed, setPreviewed] = useState(false)
  return (
    <View style={[look.tile, look.video]}>
      {cover && <ImagePlus src={cover.url} style={StyleSheet.absoluteFill} />}
      <ImagePlus
        src={getImageUrlByGlobal('content/icon_palyer.png')}
        alt="播放视频"
        style={look.icon}
        onClick={() => setPreviewed(true)}
      />
      <Pressable role="button" style={look.coverButton} onPress={onChooseCover}>
        <Text style={look.coverText}>{cover ? '修改封面' : '添加封面'}</Text>
      </Pressable>
      <Remove label="删除视频" onPress={onRemove} />
      {isPreviewed && <VideoPreview src={video.url} onClose={() => setPreviewed(false)} />}
    </View>
  )
}

function AddTile({ onPress }: { onPress: () => void }) {
  const look = useLook()
  const isSimple = useStore(isSimplicityTheme)
  const icon = isSimple ? 'content/note-icon-add-simplicity.png' : 'content/icon_camera.png'
  return (
    <Pressable role="button" aria-label="添加图片/视频" style={look.tile} onPress={onPress}>
      <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
      {!isSimple && <Text style={look.addText}>图片/视频</Text>}
    </Pressable>
  )
}

function Remove({ label, onPress }: { label: string; onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable role="button" aria-label={label} hitSlop={7} style={look.remove} onPress={onPress}>
      <ImagePlus src={getImageUrlByGlobal('content/icon_image_delete.png')} style={look.cross} />
    </Pressable>
  )
}

const useLook = createLook({
  strip: { flexGrow: 0 },
  tiles: { gap: 16, padding: 32 },
  tile: {
    width: 200,
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#f6f6f6',
  },
  video: { backgroundColor: '#333' },
  icon: { width: 56, height: 56 },
  addText: { marginTop: 8, fontSize: 24, color: '#999' },
  coverButton: { position: 'absolute', right: 0, bottom: 0, left: 0, padding: 10, backgroundColor: '#0009' },
  coverText: { fontSize: 22, color: '#fff', textAlign: 'center' },
  remove: { position: 'absolute', top: 0, right: 0, padding: 10 },
  cross: { width: 40, height: 40 },
})

import { Pressable, Text, View } from 'react-native'

import { NoteTheme } from '@/common/enums/content'
import { KeyboardBlock } from '@/components/inputs/KeyboardBlock'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { useWindow } from '@/platform/window'
import type { NoteInteractInfo } from '@/services/content/note'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityTheme } from '@/store/theme'

import { CommentInput, type CommentInputProps } from './CommentInput'
import { formatFigure } from './noteRules'
import type { Reaction } from './useReaction'

interface Props extends CommentInputProps {
  theme?: NoteTheme
  noteDetailInteractInfo?: NoteInteractInfo | null
  memberLike: boolean
  memberCollect: boolean
  showNoteComment: boolean
  onCarBarClick: (kind: Reaction, current: boolean) => void
  /** Opens the comments of a video. */
  onShowCommonPopup?: () => void
}

const figures = {
  like: {
    name: '点赞',
    count: 'likedRecordCount',
    light: 'content/note-like-light.png',
    dark: 'content/note-like-dark.png',
    done: 'content/note-like-active.png',
  },
  collect: {
    name: '收藏',
    count: 'collectRecordCount',
    light: 'content/note-collect-light.png',
    dark: 'content/note-collect-dark.png',
    done: 'content/note-collect-active.png',
  },
  comment: {
    name: '评论',
    count: 'commentReplyCount',
    light: 'content/note-message-light.png',
    dark: 'content/note-message-dark.png',
    done: undefined,
  },
} as const

/** The foot of a note: the comment input, and its likes, collects and comments. */
export function NoteDetailChatBar(props: Props) {
  const look = useLook()
  const { insets } = useWindow()
  const { theme, memberLike, memberCollect, showInput, showNoteComment, onCarBarClick } = props
  const isDark = theme === NoteTheme.Dark

  function onClickMessage() {
    if (isDark && (props.noteDetailInteractInfo?.commentReplyCount ?? 0) > 0) props.onShowCommonPopup?.()
    else props.onChangeInputState(true)
  }

  const like = (
    <Figure {...props} kind="like" isDone={memberLike} onPress={() => onCarBarClick('like', memberLike)} />
  )
  const collect = (
    <Figure
      {...props}
      kind="collect"
      isDone={memberCollect}
      onPress={() => onCarBarClick('collect', memberCollect)}
    />
  )
  return (
    <View style={isDark ? look.dark : look.light}>
      {showNoteComment ? (
        <View style={look.row}>
          <CommentInput {...props} hintStyle={look.hint} />
          {!showInput && (
            <View style={look.figures}>
              {like}
              {collect}
              <Figure {...props} kind="comment" onPress={onClickMessage} />
            </View>
          )}
        </View>
      ) : (
        <View style={look.row}>
          <View style={look.half}>{like}</View>
          <View style={look.divider} />
          <View style={look.half}>{collect}</View>
        </View>
      )}
      <KeyboardBlock>
        <View style={{ height: insets.bottom }} />
      </KeyboardBlock>
    </View>
  )
}

interface FigureProps extends Pick<Props, 'theme' | 'noteDetailInteractInfo' | 'showNoteComment'> {
  kind: keyof typeof figures
  isDone?: boolean
  onPress: () => void
}

function Figure({
  kind,
  isDone,
  theme = NoteTheme.Light,
  noteDetailInteractInfo,
  showNoteComment,
  onPress,
}: FigureProps) {
  const look = useLook()
  const isBeside = useStore(isSimplicityTheme) || !showNoteComment
  const figure = figures[kind]
  const count = formatFigure(noteDetailInteractInfo?.[figure.count])
  return (
    <Pressable
      role="button"
      aria-label={`${isDone ? '取消' : ''}${figure.name} ${count}`.trim()}
      hitSlop={8}
      style={[look.figure, isBeside && look.beside]}
      onPress={onPress}
    >
      <ImagePlus src={getImageUrlByGlobal((isDone && figure.done) || figure[theme])} style={look.icon} />
      <Text style={[isBeside ? look.largeCount : look.count, theme === NoteTheme.Dark && look.white]}>
        {count}
      </Text>
    </Pressable>
  )
}

const useLook = createLook({
  light: { borderTopWidth: 2, borderColor: '#EDEEEE', backgroundColor: '#ffffff' },
  dark: { backgroundColor: '#000000' },
  row: { height: 120, paddingHorizontal: 32, flexDirection: 'row', alignItems: 'center' },
  // Long counts take their room from the hint.
  hint: { width: 374, flexGrow: 0, flexShrink: 1 },
  figures: { flexGrow: 1, marginLeft: 26, flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  half: { flex: 1, alignItems: 'center' },
  divider: { width: 2, height: 26, backgroundColor: '#e3e3e3' },
  figure: { minWidth: 72, alignItems: 'center' },
  beside: { flexDirection: 'row', gap: 6 },
  icon: { width: 48, height: 48 },
  count: { fontSize: 20, color: '#999999' },
  largeCount: { fontSize: 28, color: '#000000' },
  white: { color: '#ffffff' },
})

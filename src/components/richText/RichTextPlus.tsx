import {
  type CustomBlockRenderer,
  HTMLContentModel,
  HTMLElementModel,
  isDomElement,
  type MixedStyleDeclaration,
  RenderHTML,
} from '@native-html/render'
import { type ComponentProps, createContext, use, useId, useMemo, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { Image } from '@/components/pictures/Image'
import { openLink } from '@/platform/link'
import { scaled, useWindow } from '@/platform/window'
import { captureException } from '@/services/errorReporter'

import { usePageOnTop } from '../overlays/AbovePages'
import { cleanMarkup } from './cleanMarkup'
import { RichTextVideo } from './RichTextVideo'
import { RichTextWebView } from './RichTextWebView'

interface Props {
  nodes?: string | null
  /** "nbsp" keeps runs of blanks, with which texts are often indented. */
  space?: 'nbsp'
  style?: StyleProp<ViewStyle>
}

/** Of the videos in a text, one plays at a time. */
const PlayingVideo = createContext<{ playing?: string; play: (id?: string) => void }>({
  play: () => undefined,
})

/** A picture in its own size, or that of its style, and never wider than the text. */
const Picture: CustomBlockRenderer = ({ tnode, style }) => {
  const [size, setSize] = useState<{ width: number; height: number }>()
  const { src, alt, width: written } = tnode.attributes
  const { width = Number(written) || size?.width || '100%', height: _, ...given } = StyleSheet.flatten(style)
  return (
    <Image
      source={src}
      accessibilityLabel={alt ?? ''}
      onLoad={({ source }) => setSize(source)}
      style={[given, { width, maxWidth: '100%' }, size && { aspectRatio: size.width / size.height }]}
    />
  )
}

const sourceOf = (video: ComponentProps<CustomBlockRenderer>['tnode']) =>
  video.attributes.src ??
  video.domNode?.children.filter(isDomElement).find(({ name }) => name === 'source')?.attribs.src

const Video: CustomBlockRenderer = ({ tnode }) => {
  const id = useId()
  const { playing, play } = use(PlayingVideo)
  const source = sourceOf(tnode)
  return source && <RichTextVideo src={source} status={playing === id} onPlay={() => play(id)} />
}

const renderers = { img: Picture, video: Video }
const elementModels = {
  video: HTMLElementModel.fromCustomModel({
    tagName: 'video',
    contentModel: HTMLContentModel.block,
    isOpaque: true,
  }),
}
const rendererProps = {
  a: { onPress: (_: unknown, address: string) => void openLink(address).catch(captureException) },
}
/** Editors put each line and each picture into a paragraph of its own. */
const tagStyles: Record<string, MixedStyleDeclaration> = { p: { marginTop: 0, marginBottom: 0 } }

/** Line breaks and what indents the source code stay single blanks. */
const keepBlanks = (text: string) =>
  text.replace(/\n\s*| {2,}/g, (run) => (run.startsWith('\n') ? ' ' : '\u00a0'.repeat(run.length)))

const keepingBlanks = { onText: (text: { data: string }) => void (text.data = keepBlanks(text.data)) }

/** Markup as views of the app; what has tables in it as a page, which alone can lay them out. */
export function RichTextPlus({ nodes, space, style }: Props) {
  const { width } = useWindow()
  const [playing, play] = useState<string>()
  const source = useMemo(() => ({ html: cleanMarkup(nodes ?? '') }), [nodes])
  const baseStyle = useMemo(
    () => ({ fontSize: scaled(28, width), lineHeight: scaled(46, width), color: '#333' }),
    [width],
  )

  // Under another page nothing goes on playing, nor begins again when the member comes back.
  const onTop = usePageOnTop()
  if (!onTop && playing !== undefined) play(undefined)

  return (
    <View style={[styles.text, style]}>
      {source.html.includes('<table') ? (
        <RichTextWebView nodes={nodes} />
      ) : (
        <PlayingVideo value={{ playing, play }}>
          <RenderHTML
            source={source}
            contentWidth={width}
            baseStyle={baseStyle}
            tagsStyles={tagStyles}
            renderers={renderers}
            renderersProps={rendererProps}
            customHTMLElementModels={elementModels}
            domVisitors={space && keepingBlanks}
            enableExperimentalBRCollapsing
            enableExperimentalGhostLinesPrevention
          />
        </PlayingVideo>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ text: { width: '100%' } })

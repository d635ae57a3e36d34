import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { getTopicSearch, type SearchedTopic } from '@/services/goods/search'

import { ResultList } from './ResultList'
import { type Search, useSearchList } from './search'

export function TopicResults({ search }: { search: Search }) {
  const list = useSearchList(search, getTopicSearch)
  return (
    <ResultList
      what="话题"
      list={list}
      keyOf={({ topicId }) => topicId}
      renderRow={(topic) => (
        <SearchResultTopicItem topicSearchItem={topic} onSensorsTrack={search.onSensorsTrack} />
      )}
    />
  )
}

interface ItemProps extends Pick<Search, 'onSensorsTrack'> {
  topicSearchItem: SearchedTopic
}

function SearchResultTopicItem({ topicSearchItem, onSensorsTrack }: ItemProps) {
  const look = useLook()
  const { topicId, name, participantCount, noteCount, resourceUrl } = topicSearchItem

  const counts = [
    participantCount != null && `${participantCount}人参与`,
    noteCount != null && `${noteCount}篇笔记`,
  ]

  function open() {
    appRouter.navigateTo({ url: pageUrl('/subpackages/content/pages/topic/index', { id: topicId }) })
    onSensorsTrack('', `话题:${name ?? ''}`)
  }

  return (
    <Pressable role="link" style={look.item} onPress={open}>
      <View style={look.main}>
        <View style={look.texts}>
          <Text numberOfLines={1} style={look.name}>{`# ${name ?? ''}`}</Text>
          <Text style={look.participates}>{counts.filter(Boolean).join(' · ')}</Text>
        </View>
        {!!resourceUrl && (
          <View style={look.frame}>
            <ImagePlus src={resourceUrl} style={look.picture} />
          </View>
        )}
      </View>
      <View style={look.line} />
    </Pressable>
  )
}

const useLook = createLook(
  {
    item: { padding: 32, paddingBottom: 0, backgroundColor: '#fff' },
    main: { minHeight: 160, flexDirection: 'row', alignItems: 'center', gap: 24 },
    texts: { flex: 1, gap: 16 },
    name: { fontSize: 32, fontWeight: 600, color: '#262626' },
    participates: { fontSize: 24, color: '#999' },
    frame: { borderRadius: 16, overflow: 'hidden' },
    picture: { width: 160, height: 160 },
    line: { height: 1, marginTop: 32, backgroundColor: '#e3e3e3' },
  },
  {
    main: { borderWidth: 1, borderColor: '#000', borderRadius: 16, overflow: 'hidden' },
    texts: { marginLeft: 32, marginRight: 8 },
    frame: { borderRadius: 0, borderLeftWidth: 1, borderLeftColor: '#000' },
  },
)

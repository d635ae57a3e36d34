import { Pressable, Text, View } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { openMerchant } from '@/features/merchants/openMerchant'
import { getMerchantSearch } from '@/services/merchants/merchant'
import type { MerchantHit } from '@/services/merchants/merchantCard'
import { getImageUrlByGlobal } from '@/store/theme'

import { BadgedAvatar } from './BadgedAvatar'
import { ResultList } from './ResultList'
import { type Search, useSearchList } from './search'

export function MerchantResults({ search }: { search: Search }) {
  const list = useSearchList(search, (request) => getMerchantSearch(request))
  const open = useAction(({ id, subsiteId, name }: MerchantHit) => {
    search.onSensorsTrack('', `品牌:${name ?? ''}`)
    return openMerchant(id, subsiteId)
  })
  return (
    <ResultList
      what="品牌"
      list={list}
      keyOf={({ id }) => id}
      renderRow={(merchant) => <SearchResultMerchantItem merchantSearchItem={merchant} onOpen={open.run} />}
    />
  )
}

interface ItemProps {
  merchantSearchItem: MerchantHit
  onOpen: (merchant: MerchantHit) => void
}

const MOST_AVATARS = 5

function SearchResultMerchantItem({ merchantSearchItem, onOpen }: ItemProps) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const { name, logoPic, subsiteName, tagInfos, floors, users } = merchantSearchItem
  const address = (floors ?? []).map((floor) => [floor.name, floor.address].filter(Boolean).join(' '))
  return (
    <Pressable role="link" style={look.item} onPress={() => onOpen(merchantSearchItem)}>
      <View style={look.info}>
        <View style={look.logoFrame}>
          <ImagePlus
            src={logoPic || getImageUrlByGlobal('icon_merchant.png')}
            style={logoPic ? look.logo : look.noLogo}
          />
        </View>
        <View style={look.texts}>
          <Text numberOfLines={1} style={look.name}>
            {name}
          </Text>
          {!!subsiteName && <Text style={look.grey}>{subsiteName}</Text>}
          {!!tagInfos?.length && (
            <View style={look.tags}>
              {drawRows(tagInfos, (tag) => (
                <Text key={tag.id} style={[look.tag, { color, borderColor: color }]}>
                  {tag.name}
                </Text>
              ))}
            </View>
          )}
          {address.length > 0 && (
            <View style={look.line}>
              <ImagePlus src={getImageUrlByGlobal('icon_positioning@2x.png')} style={look.pin} />
              <Text numberOfLines={1} style={look.grey}>
                {address.join(' | ')}
              </Text>
            </View>
          )}
        </View>
      </View>
      {!!users?.length && (
        <View style={look.users}>
          <Text style={look.grey}>{users.length}位导购为您服务</Text>
          <View style={look.line}>
            {drawRows(users.slice(0, MOST_AVATARS), (user) => (
              <BadgedAvatar key={user.memberId} {...user} size={52} />
            ))}
          </View>
        </View>
      )}
    </Pressable>
  )
}

const useLook = createLook(
  {
    item: {
      marginTop: 18,
      marginLeft: 32,
      marginRight: 32,
      padding: 24,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    info: { flexDirection: 'row', gap: 24 },
    logoFrame: {
      width: 144,
      height: 144,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 12,
      overflow: 'hidden',
      backgroundColor: '#f6f6f6',
    },
    logo: { width: 144, height: 144 },
    noLogo: { width: 64, height: 64, opacity: 0.4 },
    texts: { flex: 1, gap: 8 },
    name: { fontSize: 30, fontWeight: 600, color: '#262626' },
    grey: { flexShrink: 1, fontSize: 24, color: '#999' },
    tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
    tag: { paddingLeft: 8, paddingRight: 8, borderWidth: 1, borderRadius: 6, fontSize: 20, lineHeight: 30 },
    line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    pin: { width: 24, height: 24 },
    users: {
      marginTop: 20,
      paddingTop: 20,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      borderTopWidth: 1,
      borderTopColor: '#eee',
    },
  },
  { item: { borderWidth: 1, borderColor: '#000' } },
)

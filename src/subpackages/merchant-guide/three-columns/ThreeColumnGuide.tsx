/*
 * Shows tags, shops and drop-down filter panels side by side, with a popup for contacting a shop.
 * Each choice goes through `load`, which merges it into `filter`; `useThreeColumnShops` turns that
 * into the list, or reports that a login is needed. Ticked services live in their own state until
 * a load takes them along. Consulting runs apart from this: it fetches the contacts of a shop,
 * keeps them and then opens the popup.
 */
import { useState } from 'react'
import { Text, View } from 'react-native'

import { MerchantGuideLeftTypes, MerchantGuideTabType } from '@/common/enums/merchant'
import { useAction } from '@/components/hooks/useAction'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { PartFailure } from '@/components/states/PartFailure'
import { ProductShoppingGuidePopup } from '@/features/merchants/ProductShoppingGuidePopup'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { getMerchantsSimpleInfo, getMerchantUsers, type MerchantUser } from '@/services/merchants/merchant'
import type { MerchantItem } from '@/services/merchants/storeGuide'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { MerchantGuideClickType } from '@/session/tracking/analyticsVocabulary'
import { getImageUrlByGlobal } from '@/store/theme'

import { ChipPanel, type Option } from '../ChipPanel'
import { ALL, trackGuideClick, useFloors, useTags } from '../guideLoads'
import { ThreeMerchantGuideItem } from '../rows/shopCards'
import { MessagePane, ShopPane } from '../ShopPane'
import { TagColumn } from '../TagColumn'
import { type FilterTab, ThreeMerchantGuideHeader } from './ThreeMerchantGuideHeader'
import { followEntry, noFilter, type ShopFilter, useThreeColumnShops } from './useThreeColumnShops'

const { All, FloorType, CategoryType } = MerchantGuideTabType
const { Activity, Category, Service } = MerchantGuideLeftTypes

/**
 * `guides` has three meanings: missing after a failed request, empty when the shop has none,
 * filled otherwise. Only the first offers a retry.
 */
interface Contacts {
  shop: MerchantItem
  /** Missing while it is not known whether there are any. */
  guides?: MerchantUser[]
  phone?: string | null
}

/** The guides and the phone of a shop. Either helps without the other. */
async function loadContacts(shop: MerchantItem): Promise<Contacts> {
  const { merchantId, subsiteId } = shop
  // Both requests run at once, and `allSettled` keeps the failure of one from discarding the
  // answer of the other.
  const [guides, info] = await Promise.allSettled([
    getMerchantUsers(merchantId),
    getMerchantsSimpleInfo(subsiteId, merchantId),
  ])
  // A failed phone request is passed over and only leaves the phone out.
  const phone = info.status === 'fulfilled' ? info.value.data?.customerPhone : undefined
  if (guides.status === 'fulfilled') return { shop, guides: guides.value.data, phone }
  // With neither guides nor a phone there is nothing to show, so the failure of the guides is
  // passed on. With a phone the popup can still open, and the missing `guides` lets it offer a
  // retry.
  if (!phone) throw guides.reason
  return { shop, phone }
}

/** The three-column layout: shops by tag, floor and services together, or those that the member follows. */
export function ThreeColumnGuide() {
  const look = useLook()
  const floors = useFloors()
  const tags = useTags()
  const [filter, setFilter] = useState(noFilter)
  // Ticked services count from the next load on.
  const [serviceTagIds, setServiceTagIds] = useState<number[]>([])
  // The tab tapped last. Together with `isOpen` it decides which panel shows, so two can't be open
  // at once.
  const [type, setType] = useState(All)
  const [isOpen, setOpen] = useState(false)
  // Kept apart from the filter, which knows only the id of the floor, to label the tab.
  const [floorName, setFloorName] = useState('')
  const [contacts, setContacts] = useState<Contacts>()
  const [isConsulting, setConsulting] = useState(false)
  // The second argument turns true once at least one floor has arrived.
  const { shops, needsLogin } = useThreeColumnShops(filter, !!floors.data?.length)

  // Takes several kinds at once, so the tag column can list activities and categories in the order
  // in which they were loaded.
  const tagsOf = (...kinds: string[]) => (tags.data ?? []).filter((tag) => kinds.includes(tag.type))
  const services = tagsOf(Service)
  const close = () => setOpen(false)

  // `change` is spread last, so it wins over the filter and the ticks. With floor 3 applied and
  // service 5 ticked, `load({ activityTagId: 8 })` asks for tag 8 on floor 3 with service 5.
  function load(change: Partial<ShopFilter> = {}) {
    setFilter({ ...filter, serviceTagIds, ...change })
    close()
  }

  function tapTab(next: MerchantGuideTabType) {
    setType(next)
    setFloorName('')
    // The tabs with a panel only open or close it here; the list stays as it is until something is
    // chosen.
    if (next !== All) return setOpen(!isOpen)
    // The new state shows from the next render on, so `load` still sees the old ticks. Passing
    // `noFilter` as the change puts its values above theirs.
    setServiceTagIds([])
    load(noFilter)
  }

  function chooseFloor({ id, name }: Option) {
    // Choosing all floors empties the name, and the tab falls back to its general label 楼层.
    setFloorName(id === ALL ? '' : name)
    load({ floorId: id })
    trackGuideClick(MerchantGuideClickType.SelectFloor)
  }

  function chooseTag(activityTagId: number) {
    load({ activityTagId })
    trackGuideClick(MerchantGuideClickType.SelectMerchantType)
  }

  // With 3 and 5 ticked, tapping 3 leaves 5, and tapping 7 gives 3, 5, 7. The filter isn't
  // touched, so several services can be ticked before one request.
  const toggleService = ({ id }: Option) =>
    setServiceTagIds((ids) => (ids.includes(id) ? ids.filter((each) => each !== id) : [...ids, id]))

  const consult = useAction(async (shop: MerchantItem) => {
    // When loading fails, this line throws before anything is set: the earlier contacts stay and
    // the popup isn't opened.
    setContacts(await showLoadingWhile({ title: '加载中' }, () => loadContacts(shop)))
    return () => setConsulting(true)
  })

  // The floor tab is stressed by the applied filter, the service tab already by a tick that hasn't
  // been applied.
  const tabs: FilterTab[] = [
    { type: All, name: '全部', isStressed: type === All },
    {
      type: FloorType,
      name: floorName || '楼层',
      isStressed: filter.floorId !== ALL,
      isOpen: isOpen && type === FloorType,
    },
    {
      type: CategoryType,
      name: '筛选',
      isStressed: serviceTagIds.length > 0,
      isOpen: isOpen && type === CategoryType,
    },
  ]
  // Shared by both panels, so that they look and close alike.
  const panel = { isOpposite: true, chosenColor: '#000', onClose: close, onTapBeside: close }

  // The service tab must stay last in `tabs`: a mall without service tags has it cut off by the
  // slice, as its panel would be empty. When the tags fail to load, the retry sits in the tag
  // column and the entry for followed shops stays usable above it.
  return (
    <>
      <ThreeMerchantGuideHeader tabs={services.length ? tabs : tabs.slice(0, 2)} onTap={tapTab} />
      <View style={look.panes}>
        <TagColumn
          list={[followEntry, ...tagsOf(Activity, Category)]}
          activeId={filter.activityTagId}
          onChange={chooseTag}
        >
          {tags.failed && <PartFailure onRetry={tags.reload} />}
        </TagColumn>
        {needsLogin ? (
          <MessagePane text="登录后可查看您的关注">
            <ThemeButton type="default" style={look.login} onPress={checkLoginByTenant}>
              登录/注册
            </ThemeButton>
          </MessagePane>
        ) : (
          <ShopPane
            choices={floors}
            list={shops}
            style={look.shops}
            renderRow={(shop) => <ThreeMerchantGuideItem shop={shop} onConsult={() => consult.run(shop)} />}
          />
        )}
        {isOpen && type === FloorType && (
          <ChipPanel
            {...panel}
            heading={<Heading text="全部楼层" />}
            options={[{ id: ALL, name: '全部' }, ...(floors.data ?? [])]}
            chosenIds={[filter.floorId]}
            onChoose={chooseFloor}
          />
        )}
        {isOpen && type === CategoryType && (
          <ChipPanel
            {...panel}
            heading={<Heading text="全部筛选" />}
            options={services}
            chosenIds={serviceTagIds}
            onChoose={toggleService}
            buttons={
              <View style={look.buttons}>
                <ThemeButton type="default" style={look.button} onPress={() => setServiceTagIds([])}>
                  重置
                </ThemeButton>
                <ThemeButton style={look.button} onPress={load}>
                  确定
                </ThemeButton>
              </View>
            }
          />
        )}
      </View>
      <ProductShoppingGuidePopup
        merchantUsers={contacts?.guides}
        onRetry={contacts && !contacts.guides ? () => consult.run(contacts.shop) : undefined}
        customerPhone={contacts?.phone}
        visible={isConsulting}
        onClosePopup={() => setConsulting(false)}
      />
    </>
  )
}

/**
 * The title of an open panel, with the same triangle for floors and services.
 */
function Heading({ text }: { text: string }) {
  const look = useLook()
  return (
    <View style={look.heading}>
      <Text style={look.title}>{text}</Text>
      <ImagePlus src={getImageUrlByGlobal('icon-triangle-down.png')} mode="aspectFit" style={look.triangle} />
    </View>
  )
}

const useLook = createLook({
  panes: { flex: 1, flexDirection: 'row', backgroundColor: '#fcfcfc' },
  shops: { backgroundColor: '#fcfcfc' },
  login: { width: 217, height: 76, marginTop: 36 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 16, paddingLeft: 32 },
  title: { fontSize: 26, fontWeight: 500, color: '#000' },
  triangle: { width: 20, height: 20 },
  buttons: { flexDirection: 'row', gap: 24, marginTop: 40, paddingHorizontal: 32 },
  button: { flex: 1, height: 76 },
})

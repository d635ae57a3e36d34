import type { CommunityBlocks } from './communityBlocks'
import type { Operator } from './document'
import type { ShelfBlocks } from './shelfBlocks'

/** Lengths are pixels of a 750 wide design, times are milliseconds since 1970. */
export interface Area {
  paddingTop?: number
  paddingBottom?: number
  paddingLeft?: number
  paddingRight?: number
  backgroundColor?: string
  backgroundImage?: string
}

interface Picture {
  picture: string
  width: number
  height: number
  operator?: Operator | Pick<Operator, 'type'> | null
  timer?: [start: number, end: number]
}

export interface HotWord {
  title: string
  operator?: Operator
  timer?: [start: number, end: number]
}

export interface Button {
  picture: string
  name?: string
  operator: Operator
}

/** A place on a picture that can be tapped, in the picture's own pixels. */
interface HotArea {
  left: number
  top: number
  width: number
  height: number
  operator: Operator
}

interface Navigator {
  entities: {
    name: string
    picture: string
    type: 'navigator' | 'popup'
    operator?: Operator
    popupPicture?: string
  }[]
  columns: 3 | 4 | 5
  rows?: number
  /** 0 shows all, 1 folds to a row, 2 swipes sideways, 3 opens by swiping. */
  layoutMode: 0 | 1 | 2 | 3
  /** 0 shows pictures and names, 1 names alone. */
  mode: 0 | 1
  style: Area & { color?: string }
}

interface StoreHeader {
  /** What the middle shows: 0 the mall, 1 nothing, 2 the search box. */
  main: 0 | 1 | 2
  buttons: Button[]
  drawerSwitch: 'on' | 'off'
  /** Without a link, it heads those below it. */
  drawer?: (Button | { name: string })[]
  search?: {
    tends: HotWord[]
    borderStyle?: 0 | 1
    style?: { textAlign?: string; backgroundColor?: string; color?: string; borderColor?: string }
  }
  /** 0 scrolls with the page, 1 stays on top. */
  position: 0 | 1
  style?: Area & { color?: string }
}

interface Merchant {
  id: string
  merchantId: number
  subsiteId: number
  merchantName: string
  logoUrl: string
  isCheck?: boolean
}

/** What each component of a decorated page is configured with. */
export interface Blocks extends ShelfBlocks, CommunityBlocks {
  storeHeader: StoreHeader
  electronicBill: {
    mode: 'text' | 'image'
    titleImage?: { picture: string; width: number; height: number }
    style: object
  }
  storeAddress: { style?: Area }
  search: { tends: HotWord[]; input?: { style: object }; style?: Area }
  searchPage: {
    entities: { key: string; name: string; active: boolean }[]
    mode: 0 | 1
    controller?: { hot?: { name: string }; daily?: { name: string; tag: number } }
    commonlyUsedNavigate: { title: string; operator: Operator }[]
  }
  text: {
    content: string
    style?: Area & { color?: string; fontSize?: number; fontWeight?: string; textAlign?: string }
    more?: { enabled: boolean; content: string; operator: Operator }
  }
  navigator: Navigator
  showcase: {
    entities: Picture[]
    /**
     * 0 two over two, 1 one left of two, 2 one over two, 3 one left of three, 4 two over three, and 5 to 8 rows
     * of one to four.
     */
    mode: 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8
    marginImage: number
    borderRadiusImage: number
    style?: Area
  }
  imageAd: {
    entities: (Picture & { title?: string; subTitle?: string })[]
    /** 0 a carousel, 1 one with its neighbours in view, 2 a strip to scroll, 3 one under the other, 4 two columns. */
    mode: 0 | 1 | 2 | 3 | 4
    interval?: number
    rotationMethod?: 0 | 1
    /** What tells which picture of a carousel shows: 0 dots, 1 a number, 2 dashes beside the words below. */
    positionStyle?: 0 | 1 | 2
    borderRadiusImage?: number
    style?: Area
  }
  memberAd: { entities: Picture[]; mode: 0 | 1 | 2 | 3; interval?: number }
  imageMap: {
    image: { src: string; width: number; height: number; style?: { borderRadius?: number } }
    entities: HotArea[]
    style?: Area
  }
  carouselImageMap: {
    entities: { src: string; width: number; height: number; list: HotArea[] }[]
    mode: 0 | 1
    autoplay?: boolean
    interval?: number
  }
  divider: {
    mode: 0 | 1
    style: Area & { height: number; borderColor?: string; borderStyle?: string }
  }
  brandWall: {
    entities: {
      title: string
      content?: string
      qrDescribe?: string
      picture?: string
      entities: Merchant[]
    }[]
    controller: ('search' | 'tag')[]
    inputAlign?: 0 | 1
    style?: Area
    inputStyle?: object
    cardStyle?: object
    cardTitleStyle?: object
    cardContentStyle?: object
    tagStyle?: { color?: string; backgroundColor?: string; backgroundImage?: string }
    tagContent?: string
    noResultHint?: string
  }
  popularizeCube: {
    imageAd: {
      entities: (Picture & { title?: string })[]
      /** Seconds. */
      interval: number
      /** The lower edge: 0 straight, 1 curved, 2 rounded. */
      bottomMode: 0 | 1 | 2
    }
    storeHeader: { search: { tends: HotWord[] }; buttons: Button[] }
    navigator: Navigator
    style: Area
  }
  video: {
    video: {
      videoId: string
      src: string
      poster: string
      autoplay: boolean
      progress: boolean
      style?: { borderRadius: number }
    }
    style?: Area
  }
  categories: {
    title: string
    layout: 'two' | 'three' | 'list' | 'five'
    entities: { name: string; picture: string; operator: Operator }[]
    style?: Area
  }
  aggregation: {
    entities: {
      title: string
      pageType: { params: { target: 'storePage' | 'topic'; id?: number } }
      subsite: { id: number }
    }[]
    style?: { backgroundColor: string }
    title?: { style: { color: string } }
  }
  standardTabBar: {
    entities: {
      id: number
      name: string
      icon: string
      activeIcon: string
      enabled: boolean
      operator: Operator
    }[]
    style: { backgroundColor?: string; backgroundImage?: string; paddingTop?: number; position?: 'fixed' }
  }

  memberInfo: {
    controller: ('level' | 'qrcode' | 'completeProfile')[]
    style?: Area
    nickname: { enabled: boolean; style?: object }
    card: {
      enabled: boolean
      mode: 'card' | 'fixed'
      template: 1 | 2 | 3
      cardSize: 'small' | 'big' | 'bigPlus'
      style?: { color?: string }
      progress: {
        enabled: boolean
        template: 1 | 2 | 3 | 4
        type: 'number' | 'line'
        templateTwo?: { currentLabel?: string; nextLabel?: string }
        style?: object
      }
      benefit: boolean
      benefitPosition?: string
      operator?: Operator
      qrcode?: { position: 'top' | 'rightTop' | 'rightBottom'; style?: object }
      relegation: boolean
      relegationInfo?: { position: 'leftTop' | 'leftBottom'; text?: { prefix?: string; suffix?: string } }
      totalExpense: { id: 'quantity' | 'amount'; name: string; active: boolean }[]
      expiredTime: { enabled: boolean; position?: string; text?: { prefix?: string; suffix?: string } }
      wechatCard: { enabled: boolean }
    }
  }
  memberCard: {
    controller: ('card' | 'level' | 'button' | 'qrcode' | 'point' | 'coupon')[]
    style?: Area
    image?: { style?: { borderRadius?: number; color?: string; backgroundImage?: string } }
    button?: { name: string; style?: object; operator?: Operator }
    card?: {
      style?: object
      content?: string
      operator?: Operator
      progress?: {
        enabled: boolean
        /** 1 a bar, 2 two numbers. */
        template: 1 | 2
        type: 'number' | 'line'
        style?: object
      }
    }
    memberAssetsEntities?: { name?: string; defaultName: string; active: boolean }[]
  }
  memberAssets: {
    /** 0 points, 1 coupons, 2 balance, 3 balance coupons, 4 stored value, 5 offline coupons, 6 experience, 7 gold. */
    entities: { id: 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7; name: string; remark?: string }[]
    mode: 'scroll' | 'tiled'
    type?: 1 | 2
  }
  memberService: {
    mode: 0 | 1
    card: 0 | 1
    showName: boolean
    name?: string
    entities: Button[]
    style?: Area & { marginTop?: number }
  }
  creditAssets: {
    /** 0 a card with the member's name, 1 the points alone. */
    mode?: 0 | 1
    /** 0 the points, 1 the exchanges, 2 the icon of the card, 3 the log, 4 the rules. */
    entities?: { id: 0 | 1 | 2 | 3 | 4; name?: string }[]
    card?: { style?: object; writing?: { isWritingShow: 'on' | 'off'; style?: object } }
    style?: Area
    pagesType?: 'default'
  }
  creditProductsList: Omit<Blocks['creditProducts'], 'entities'> & {
    creditHeader?: object
    pagesType?: 'default'
  }
  creditProducts: {
    entities: { goodsId: number }[]
    /** 0 one column, 1 two, 2 three, 3 rows, 4 a strip, 5 tiles on a picture. */
    cardLayout: 0 | 1 | 2 | 3 | 4 | 5
    controller: ('name' | 'price' | 'market-price' | 'buy' | 'inventory')[]
    soldout: 'show' | 'hide'
    /** 0 a cart, 1 a plus, 2 a round button, 3 a square one. */
    buyStyle?: 0 | 1 | 2 | 3
    card?: Partial<Record<'title' | 'price' | 'marketPrice' | 'merch', { style: object }>> & {
      style?: object
      ratio?: number
    }
    style?: Area
  }
  mallActivity: {
    entities: { id: number; timer?: [start: number, end: number] }[]
    /** 0 one column, 1 two, 2 a strip, 3 texts left of the picture. */
    layout: 0 | 1 | 2 | 3
    showEnded?: boolean
    title?: {
      enable: boolean
      text: string
      style: object
      /** 1 words, 2 words and an arrow, 3 an arrow. */
      more?: { enable: boolean; type: 1 | 2 | 3; text?: string; operator?: Operator }
    }
    card?: object
    style?: Area
  }
  mallActivityList: Pick<Blocks['mallActivity'], 'layout' | 'card' | 'style'> & {
    /** 0 lists `count` activities, 1 goes on as the member scrolls. */
    mode: 0 | 1
    count?: number
    label: { type: 'all' | 'appoint'; tags?: { id: number }[]; show?: boolean }
    controller?: ('calendar' | 'my-activity')[]
  }
  notification: {
    /** 0 the operator's notices, 1 the member's activities of today and tomorrow. */
    mode: 0 | 1
    entities?: { picture: string; content: string; operator?: Operator }[]
    content: { style: object }
    style?: Area
  }
  orderManagement: { show?: boolean; style?: Area }
}

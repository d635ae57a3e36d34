import { ActionButtonType } from '@/common/enums/setting'
import type { LinkOperator } from '@/links/dispatcher'
import { getImageUrlByGlobal } from '@/store/theme'

export interface ActionButton {
  type: ActionButtonType
  visible?: boolean
  name?: string
  /** Without a picture, that of the type. */
  icon?: { type?: string; picture?: string }
  /** Where a `Custom` button leads. */
  operator?: LinkOperator
  /** The same in an old design. */
  link?: { linkType: string; linkParams?: Record<string, unknown> }
}

export enum ButtonSize {
  Small = 'small',
  Base = 'base',
  Big = 'big',
}

export interface ButtonGroupConfig {
  entities?: ActionButton[]
  /** They stand above the others, whether those are in a column or in a menu. */
  staticEntities?: ActionButton[]
  /** How many buttons may stand in a column: more of them go into a menu. */
  subWinNum?: number
  /** The pictures of the menu button. */
  controlIcon?: { custom?: boolean; activeUrl?: string; inactiveUrl?: string }
  size?: ButtonSize
}

const usual: Partial<Record<ActionButtonType, { name: string; picture: string }>> = {
  [ActionButtonType.ToTop]: { name: '回到顶部', picture: 'to-top' },
  [ActionButtonType.Contact]: { name: '在线客服', picture: 'contact' },
  [ActionButtonType.Cart]: { name: '购物车', picture: 'cart' },
  [ActionButtonType.OrdersList]: { name: '订单列表', picture: 'orders-list' },
  [ActionButtonType.ThirdContact]: { name: '三方客服', picture: 'third-contact' },
  [ActionButtonType.Transfer]: { name: '转接', picture: 'transfer' },
}

export const getButtonName = ({ type, name }: ActionButton) => name || usual[type]?.name || ''

export const getButtonIcon = ({ type, icon }: ActionButton) =>
  icon?.picture || getImageUrlByGlobal(`floating-action-button/${usual[type]?.picture ?? 'custom'}.png`)

/** What the root of a designed page says of its floating buttons. */
export interface RootButtons {
  /** In place of those that the switches below stand for. */
  buttons?: (ActionButton & { visiable?: boolean })[]
  showToTopButton?: boolean
  showCartButton?: boolean
  showOrdersListButton?: boolean
  showThirdContactButton?: boolean
  buttonsControlIcon?: { subWinNum?: number; type?: string; activeUrl?: string; inactiveUrl?: string }
}

/** The buttons of a designed page as the group takes them. */
export function readRootButtons(root: RootButtons): ButtonGroupConfig {
  const { buttonsControlIcon } = root
  const switched = [
    { type: ActionButtonType.ToTop, visible: root.showToTopButton },
    { type: ActionButtonType.Cart, visible: root.showCartButton },
    { type: ActionButtonType.OrdersList, visible: root.showOrdersListButton },
    { type: ActionButtonType.ThirdContact, visible: root.showThirdContactButton },
  ].map((button) => ({ ...button, visible: !!button.visible }))
  const given = root.buttons?.map(({ visiable, ...button }) => ({ visible: visiable, ...button }))
  const buttons: ActionButton[] = given?.length ? given : switched
  const isToTop = ({ type }: ActionButton) => type === ActionButtonType.ToTop
  return {
    subWinNum: buttonsControlIcon?.subWinNum,
    controlIcon: { ...buttonsControlIcon, custom: buttonsControlIcon?.type === 'custom' },
    entities: buttons.filter((button) => !isToTop(button)),
    staticEntities: buttons.filter(isToTop),
  }
}

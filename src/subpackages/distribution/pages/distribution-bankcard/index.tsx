import { Pressable, Text, View } from 'react-native'

import { maskDataMethod } from '@/common/pure/texts'
import { useAction } from '@/components/hooks/useAction'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { Radio } from '@/components/inputs/Radio'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import { appRouter } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { navigateBack, redirectTo } from '@/platform/navigation/router'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { asMemberPage, seeThrough } from '../../asMemberPage'
import { type CardChoice, type CardToEdit, loadBankCards, type MemberBankCard } from '../../bankCards'
import { FooterButton } from '../../components/FooterButton'
import { routes } from '../../routes'

/** The member's bank cards: to choose one for a withdrawal, to change one, or to add one. */
function DistributionBankCard() {
  const look = useLook()
  const choice = usePageInstance().record as CardChoice | undefined
  const memberId = useStore((state) => state.member.entity?.id)
  const cards = useLoadOnShow(loadBankCards, [], '请求失败')
  useLoadingIndicator(cards.loading && !cards.data)

  const select = useAction(async (chosen: MemberBankCard) => {
    cards.update((all) => all.map((card) => ({ ...card, checked: card.id === chosen.id })))
    const record = { ...chosen, checked: true }
    if (!choice) return redirectTo({ url: routes.withdrawToCard, record })
    choice.onChoose(record)
    return navigateBack()
  })

  const goEditBankCard = (card: MemberBankCard) =>
    appRouter.navigateTo({ url: routes.bankCard, record: { memberId, card } satisfies CardToEdit })

  return (
    <View style={look.page}>
      <ScrollArea style={look.area} contentContainerStyle={look.list}>
        {cards.failed && <LoadFailure error={cards.error} onRetry={cards.reload} />}
        {cards.data?.length === 0 && (
          <Empty picture={getImageUrlByGlobal('empty_ invoice.png')} label="还没有银行卡" />
        )}
        {drawRows(cards.data, (card) => (
          <View key={card.id} style={look.card}>
            <Pressable
              role="button"
              accessibilityHint="修改银行卡"
              style={look.details}
              onPress={() => goEditBankCard(card)}
            >
              <ImagePlus src={getImageUrlByGlobal('distribution/bankcard.png')} style={look.icon} />
              <View style={look.texts}>
                <Text numberOfLines={1} style={look.bank}>
                  {card.bankName}
                </Text>
                <Text numberOfLines={1} ellipsizeMode="head" style={look.number}>
                  {maskDataMethod(card.bankCardNo, 0, 4)}
                </Text>
              </View>
            </Pressable>
            <Pressable
              role="radio"
              aria-checked={!!card.checked}
              aria-label={`选择${card.bankName ?? '银行卡'}`}
              style={look.choice}
              onPress={() => select.run(card)}
            >
              <Radio checked={!!card.checked} />
            </Pressable>
          </View>
        ))}
      </ScrollArea>
      <FooterButton label="添加银行卡" onPress={() => appRouter.navigateTo({ url: routes.bankCard })} />
    </View>
  )
}

const useLook = createLook(
  {
    page: { flex: 1, backgroundColor: '#f6f6f6' },
    area: { flex: 1 },
    list: { gap: 24, padding: 32 },
    card: { flexDirection: 'row', minHeight: 188, borderRadius: 16, backgroundColor: '#fff' },
    details: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 24, paddingLeft: 32 },
    icon: { width: 80, height: 80 },
    texts: { flex: 1, gap: 12 },
    bank: { fontSize: 32, fontWeight: 500, color: '#000' },
    number: { fontSize: 36, fontWeight: 500, color: '#999999' },
    choice: { width: 100, alignItems: 'center', justifyContent: 'center' },
  },
  { page: { backgroundColor: 'transparent' } },
)

export default asMemberPage(DistributionBankCard, seeThrough)

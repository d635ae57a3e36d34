import { pictureOf } from '../pictures/addresses'

/** The third mall asks for no agreement. */
export const recruitmentPage = (subsiteId: number) => ({
  components: {
    recruitDistributorAdv: {
      title: { image: pictureOf('recruitment', { rate: '5%' }) },
      electronicProtocol: {
        show: subsiteId === 3 ? 'hide' : 'show',
        title: '澜枫分销员协议',
        image: pictureOf('distributorAgreement', { title: '澜枫分销员协议' }),
      },
    },
  },
})

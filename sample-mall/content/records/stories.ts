import { memberIds } from '../../member/memberIds'
import { topicIds } from './topics'

type Telling = [title: string, things: string, text: string]

/** What a member has to tell of a shop: in pictures, and another time as a film. */
export interface Story {
  by: number
  topicId: number
  merchantId: number
  productId?: number
  /** Told from home or from outdoors: these name no place. */
  isElsewhere?: true
  pictures: Telling
  film: Telling
}

const { linXia, guBei, creator, long, guideWithCard, guideWithoutCard } = memberIds
const { coffee, outfits, flowers, family, food, weekend } = topicIds
const [manager, stylist, florist] = [13, 16, 17]

export const stories: Story[] = [
  {
    by: guideWithCard,
    topicId: coffee,
    merchantId: 101,
    productId: 2001,
    pictures: [
      '一杯手冲咖啡的三分钟',
      '☕🫘🫖',
      `每天要冲几十杯，还是最喜欢这三分钟。

15 克耶加雪菲，研磨比白砂糖粗一点。92 度的水先浇湿，等 30 秒，看粉层像小面包一样鼓起来。再分三次慢慢画圈，到 225 克收手。

第一口是柠檬，放凉一点会变成红茶。别急着喝完。`,
    ],
    film: [
      '跟拍｜一杯手冲咖啡的三分钟',
      '☕🫖🌿',
      '小周帮我拍的，从开门磨第一份豆子开始。吧台的灯亮起来，一天就算开始了。',
    ],
  },
  {
    by: creator,
    topicId: outfits,
    merchantId: 102,
    productId: 2261,
    pictures: [
      '一件风衣的五种穿法',
      '🧥👖👜',
      `衣柜里只留一件外套的话，我选风衣。这件卡其色的穿了一个春天，五种搭法都替你们试过了：

1. 配直筒牛仔裤，裤脚卷一道，上班周末都行
2. 系紧腰带当裙子穿，下面只露一双短靴
3. 敞开穿，里面白 T 恤，背一只托特包
4. 套在连帽卫衣外面，帽子翻出来，显小五岁
5. 披着，别系，傍晚起风的时候最好看

我 163，穿 S。料子很轻，叠起来能塞进包里。`,
    ],
    film: [
      '跟拍｜一件风衣的五种穿法',
      '🧥👢👜',
      '总有人问走起来是什么样，那就走给你们看。从二楼扶梯口一直走到中庭，风是商场空调友情赞助的。',
    ],
  },
  {
    by: linXia,
    topicId: flowers,
    merchantId: 103,
    productId: 2201,
    isElsewhere: true,
    pictures: [
      '郁金香这样养，能开十天',
      '🌷💐🪴',
      `以前买郁金香，三天就趴下了。青青教了我几招，这一束开到了第十天。

水只要两指深，多了杆子会软。每天换水的时候，把根斜着剪掉一点。晚上搬到阳台，它怕热不怕冷。

还有，别和水仙插在一个瓶子里。`,
    ],
    film: [
      '跟拍｜郁金香这样养，能开十天',
      '🌷🏺💐',
      '每天早上同一个位置拍一秒，连起来才发现，它一直在转头找太阳。',
    ],
  },
  {
    by: guideWithoutCard,
    topicId: coffee,
    merchantId: 101,
    pictures: [
      '刚出炉的可颂，配什么咖啡',
      '🥐☕',
      '黄油香重，配美式最清爽；想吃得像甜品，就要一杯拿铁，掰开蘸着吃。可颂每天十点、一点、四点出炉，前十分钟的壳是会响的。',
    ],
    film: [
      '下午四点，可颂出炉',
      '🥐🥖🧈',
      '烤箱门打开的那一下，整个一楼都闻得到。老许说，层次够不够，听声音就知道。',
    ],
  },
  {
    by: guBei,
    topicId: weekend,
    merchantId: 109,
    pictures: [
      '第一双跑鞋怎么选',
      '👟🧦',
      `跑了三年，前两双都买错了，写给刚开始的朋友。

先去做个步态测试，Sole & Co 免费，在跑步机上走两分钟。脚往里倒的选支撑，不倒的选缓震。下午去试，脚会比早上大半码，再留一个拇指的空。

颜色最后再看。真的。`,
    ],
    film: [
      '南广场，清晨六点半',
      '👟🌳',
      '没有人的广场，跑一圈正好四百米。跑完商场还没开门，坐在台阶上等第一杯咖啡。',
    ],
  },
  {
    by: creator,
    topicId: family,
    merchantId: 115,
    productId: 2311,
    pictures: [
      '带娃逛一天的省力路线',
      '🎠🧸🍦',
      `亲测：一个大人也带得动。

10:00 L1 服务台借推车
10:30 L3 小象乐园，坐两圈旋转木马
12:00 巷口面馆，有儿童椅，面可以剪短
13:30 云起书店的绘本角，大人终于能坐下
15:00 一支冰淇淋，回家路上就睡着了

小熊是他自己抱去付钱的，拦不住。`,
    ],
    film: ['旋转木马转到第三圈', '🎠🎈', '第一圈紧张，第二圈挥手，第三圈已经不认识我了。'],
  },
  {
    by: long,
    topicId: food,
    merchantId: 118,
    pictures: [
      '排队一小时的火锅值不值',
      '🍲🥩🌶️',
      '先说答案：值，但不用真的排。四点半在手机上取号，去楼下逛一圈，六点刚好坐下。毛肚七上八下，牛肉要那盘带筋的，红糖糍粑一个人一份都不够。微辣就够辣了，别逞强。',
    ],
    film: ['红油滚起来的声音', '🍲🥢', '戴耳机看，更饿。'],
  },
  {
    by: linXia,
    topicId: coffee,
    merchantId: 126,
    pictures: [
      '露台上的日落和冰咖啡',
      '🥤🍰',
      '下班不想马上回家，就坐电梯到 L5。露台店的位子不多，靠栏杆那排刚好对着西边。点了冰咖啡和一块草莓蛋糕，看天从橙色变成紫色，手机一次都没拿起来——除了拍这张。',
    ],
    film: ['日落前的最后十分钟', '🌇🥤', '延时拍的。云走得比我想的快，冰化得也是。'],
  },
  {
    by: creator,
    topicId: outfits,
    merchantId: 104,
    productId: 2271,
    pictures: [
      '蓝裙子的季节到了',
      '👗👒',
      '湖水一样的蓝，穿上像是要去度假。腰线偏高，小个子友好；裙摆很大，转圈会飞起来。配草帽和平底鞋，别戴太多首饰，让颜色自己说话。',
    ],
    film: ['试衣间里转个圈', '👗👛', '店员说，这条裙子没有人不转圈的。'],
  },
  {
    by: guBei,
    topicId: weekend,
    merchantId: 107,
    pictures: [
      '在书店窗边坐一下午',
      '📚🍵',
      '云起四楼最里面有一张长桌，靠窗，有插座，没有人催。带了一本一直没看完的书，泡一壶茶，看到第 212 页，外面开始下雨。就这样，很好。',
    ],
    film: ['雨天的书店', '📖☔', '声音开大一点，能听见雨。'],
  },
  {
    by: guideWithCard,
    topicId: coffee,
    merchantId: 101,
    productId: 2009,
    pictures: [
      '云南咖啡豆到店了',
      '🫘☕',
      `保山的新豆，今年第一批。去年冬天我们去过那片山，海拔一千六，咖啡树旁边种着芒果。

日晒处理，闻起来像话梅和红糖。手冲、法压都合适，做拿铁会有一点巧克力味。这周到店可以免费试一小杯。`,
    ],
    film: ['从一颗红果到一杯咖啡', '🍒🫘☕', '去年在保山拍的几段，剪在一起，献给摘果子的阿姨们。'],
  },
  {
    by: creator,
    topicId: food,
    merchantId: 119,
    pictures: [
      '十二个座位的寿司店',
      '🍣🍶🍱',
      `鮨月只有十二个座位，师傅站在中间，一贯一贯递过来。

中午的套餐划算得多，十贯加一碗味噌汤。最喜欢炙过的那一贯金枪鱼，入口就没了。不吃生食的朋友提前说，可以全部换成熟的。

周末要提前三天约，周三中午走进去就有位子。`,
    ],
    film: ['坐在第七个位子', '🍣🍵', '正对着师傅的手。八秒握好一贯，我数过。'],
  },
  {
    by: linXia,
    topicId: flowers,
    merchantId: 111,
    productId: 2211,
    isElsewhere: true,
    pictures: [
      '卧室里的白茶香',
      '🕯️🌿',
      '不喜欢太甜的味道，在青禾闻了一圈，带走的是白茶。睡前点半小时，像刚晒过的床单。小提醒：第一次要让表面全部化开再吹灭，以后才不会烧出一个坑。',
    ],
    film: ['点香的那一下', '🕯️🍃', '关灯，划火柴，今天到此为止。'],
  },
  {
    by: long,
    topicId: food,
    merchantId: 105,
    pictures: [
      '今年的生日蛋糕选它',
      '🎂🍓',
      '三十岁，不想吃翻糖了。小野家的六寸，动物奶油，中间夹了一整层草莓，四个人一晚上吃光，没有人喊腻。提前一天订，可以写字，我写的是“明年再说”。',
    ],
    film: ['吹蜡烛之前', '🎂🎈', '许愿用了十二秒，朋友们说我太贪心。'],
  },
  {
    by: guBei,
    topicId: weekend,
    merchantId: 110,
    isElsewhere: true,
    pictures: [
      '新手露营清单',
      '⛺🎒🔦',
      `第一次露营忘了带灯，第二次忘了带地钉。第三次出发前整理了一份，照着装就行：

帐篷、地钉、防潮垫、睡袋
头灯和一支手电，电池另带
外套，山里晚上比城里低八度
垃圾袋，带来的都带走

不确定会不会喜欢的，北纬三十可以先租，一个周末的帐篷比一顿火锅便宜。`,
    ],
    film: ['三分钟搭好一顶帐篷', '⛺🔥', '说是三分钟，其实剪掉了找说明书的二十分钟。'],
  },
  {
    by: manager,
    topicId: coffee,
    merchantId: 101,
    pictures: [
      '咖啡师的早餐吃什么',
      '🥯🥪☕',
      '常有客人问。答案是：昨天没卖完的贝果，切开烤一下，夹鸡蛋和番茄。米粒爱加辣酱，老许只吃自己烤的。十分钟吃完，开门。',
    ],
    film: ['开门前的十分钟', '🥯☕', '一边吃，一边给今天的豆子投票。米粒又输了。'],
  },
  {
    by: stylist,
    topicId: outfits,
    merchantId: 102,
    productId: 2262,
    pictures: [
      '通勤衬衫的小心机',
      '👔🧣',
      '同样一件条纹衬衫，有人穿得像制服，有人穿得很松弛，差别在三个地方：领口松一颗扣子，袖子卷到小臂中间，下摆只塞前面一半。早上冷就搭一条红围巾，进办公室再摘。',
    ],
    film: ['袖子这样卷，一天不掉', '👔🧥', '先折到手肘，再把袖口翻回来一半。试三次就会了。'],
  },
  {
    by: florist,
    topicId: flowers,
    merchantId: 103,
    productId: 2203,
    pictures: [
      '本周花单：向日葵',
      '🌻💐',
      '今天早上刚到的，花盘还有一点合着，回家第二天正好全开。选的时候看背面，花萼绿的才新鲜。喜水，瓶子里装一半，放在看得见窗户的地方。',
    ],
    film: ['一束向日葵的包法', '🌻🎀', '五枝，一张牛皮纸，一根麻绳。慢动作版，欢迎跟着做。'],
  },
  {
    by: long,
    topicId: family,
    merchantId: 115,
    isElsewhere: true,
    pictures: [
      '一千片拼图完工',
      '🧩🚂',
      '全家人拼了十一个晚上。最难的是湖面，两百多片长得一模一样的蓝。女儿坚持最后一片要留给她，藏在枕头底下三天。准备裱起来，下一幅她已经选好了，是小火车。',
    ],
    film: ['最后一片', '🧩🎉', '从枕头底下请出来的。'],
  },
  {
    by: guBei,
    topicId: food,
    merchantId: 120,
    pictures: [
      'B1 那碗片儿川',
      '🍜🥟',
      '雪菜、笋片、肉片，汤是现滚的，面有嚼头。加一份煎饺，三十块以内吃得很满足。十二点前去不用等，老板记得住谁不要葱。',
    ],
    film: ['老板的大锅', '🍜🥢', '一锅只下四碗，急也没用。'],
  },
  {
    by: creator,
    topicId: outfits,
    merchantId: 106,
    productId: 2241,
    pictures: [
      '秋冬口红试色',
      '💄💅',
      '在 MUSE 试到嘴都麻了，最后留下这支正红。丝绒质地，不显唇纹，喝水会掉一点，补一下就好。黄皮放心冲，素颜也能涂，薄薄拍开就是好气色。指甲顺手配了紫色，意外地搭。',
    ],
    film: ['十秒涂好一支口红', '💄🪞', '先点中间，再抿一下，边缘用手指晕开。赶地铁专用。'],
  },
  {
    by: linXia,
    topicId: flowers,
    merchantId: 108,
    isElsewhere: true,
    pictures: [
      '给阳台添点绿',
      '🪴🪑',
      '阳台只有两平米，放了一把椅子、一盆绿植，忽然就成了家里最抢手的位置。植物选的是耐晒又好养的，一周浇一次水，忘了也没关系。周日早上坐在那里喝咖啡，谁来都不让。',
    ],
    film: ['两平米的阳台，前和后', '🪴☀️', '前：晾衣架和纸箱。后：请看。'],
  },
]

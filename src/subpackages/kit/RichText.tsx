import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { RichTextWebView } from '@/components/richText/RichTextWebView'
import { pictureStore } from '@/store/settings'

import { Sample, Section } from './Section'

const banner = `${pictureStore}/mall/banner?title=春日市集&line=五月每个周末&things=🌷🧺🍓&room=peach&width=686&height=320`

const article = `
  <h3>春日市集</h3>
  <p><span style="color: #007046"><strong>五月每个周末</strong></span>，三楼露台有 <em>40 家</em>手作摊位。</p>
  <p><img src="${banner}" alt="市集的海报"></p>
  <ul><li>会员凭会员码入场</li><li>儿童手作课堂 <a href="https://example.com/market">在线预约</a></li></ul>
  <p>    雨天移至一楼中庭。</p>
  <script>document.title = '外来脚本'</script>`

const rules = `
  <table width="100%" border="1" cellspacing="0" cellpadding="6">
    <tr><th>等级</th><th>积分倍数</th><th>停车</th></tr>
    <tr><td>银卡</td><td>1 倍</td><td>1 小时</td></tr>
    <tr><td>金卡</td><td>2 倍</td><td>3 小时</td></tr>
  </table>`

const film = `<p>探店视频</p><video controls src="${pictureStore}/films/mall.mp4"></video>`

export const RichText = () => (
  <Section title="图文">
    <Sample title="文章">
      <RichTextPlus nodes={article} space="nbsp" />
    </Sample>
    <Sample title="表格">
      <RichTextPlus nodes={rules} />
    </Sample>
    <Sample title="视频">
      <RichTextPlus nodes={film} />
    </Sample>
    <Sample title="网页">
      <RichTextWebView
        nodes={[
          { name: 'p', children: [{ type: 'text', text: '每人限领一张，当日有效。' }] },
          { name: 'img', attrs: { src: banner, alt: '市集的海报' } },
        ]}
      />
    </Sample>
  </Section>
)

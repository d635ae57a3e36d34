import { useState } from 'react'
import { Text, TextInput, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

export function CommentText({ content, onChange }: { content: string; onChange: (content: string) => void }) {
  const look = useLook()
  const [isFocused, setFocused] = useState(false)
  return (
    <View>
      <TextInput
        multiline
        aria-label="评价内容"
        maxLength={100}
        value={content}
        style={look.input}
        onChangeText={onChange}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
      {!isFocused && content === '' && (
        <View style={look.placeholder}>
          <Image
            source={getImageUrlByGlobal('offline-order-comment/comment.png')}
            accessibilityLabel=""
            style={look.icon}
          />
          <Text style={look.hint}>评论商品可以帮助更多想买的人</Text>
        </View>
      )}
      {content !== '' && <Text style={[look.hint, look.count]}>已写{content.length}字</Text>}
    </View>
  )
}

const useLook = createLook({
  input: {
    minHeight: 220,
    padding: 0,
    marginBottom: 40,
    fontSize: 28,
    color: '#000',
    textAlignVertical: 'top',
  },
  placeholder: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    pointerEvents: 'none',
  },
  icon: { width: 32, height: 32 },
  hint: { fontSize: 26, color: '#999' },
  count: { position: 'absolute', right: 0, bottom: 0 },
})

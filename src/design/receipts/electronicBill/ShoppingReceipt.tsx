/*
 * Draws a bill from the raw lines of the till. Each line passes through `readTillLine`, and the
 * kind it returns decides whether the row is printed as text or drawn as a QR code or bar code.
 * The rows keep the order of the input, and their index is their key.
 */
import { Text, View } from 'react-native'

import { BarCode } from '@/components/codes/BarCode'
import { QRCode } from '@/components/codes/QRCode'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { phonePlatform } from '@/platform/phonePlatform'

import { readTillLine } from './billRules'

/** A bill as the till printed it. The till has laid out its columns with blanks. */
export function ShoppingReceipt({ shoppingReceipt }: { shoppingReceipt: string[] }) {
  const look = useLook()
  return (
    <View style={look.receipt}>
      {drawRows(shoppingReceipt.map(readTillLine), ({ kind, value }, index) =>
        kind === 'text' ? (
          <Text key={index} style={look.text}>
            {value}
          </Text>
        ) : (
          <View key={index} style={look.code}>
            {kind === 'qrCode' ? <QRCode value={value} size={328} /> : <BarCode value={value} />}
          </View>
        ),
      )}
    </View>
  )
}

/**
 * Columns made of blanks line up only if all characters are equally wide, so each platform names a
 * fixed-width font. `minHeight` keeps the height of a line without text.
 */
const useLook = createLook({
  receipt: { margin: 22, padding: 30, backgroundColor: '#fff' },
  text: {
    minHeight: 48,
    lineHeight: 48,
    fontSize: 26,
    fontFamily: phonePlatform === 'android' ? 'monospace' : 'Courier New',
    color: '#000',
  },
  code: { alignItems: 'center', marginTop: 30, marginBottom: 10 },
})

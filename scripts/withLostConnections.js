const { withMainApplication } = require('expo/config-plugins')

const { addCode } = require('./androidFiles')

const network = 'com.facebook.react.modules.network'
const seconds = 'java.util.concurrent.TimeUnit.SECONDS'

/**
 * When the network changes before an answer has come, Android sends the call again by itself: the member has ordered or
 * paid with points twice, and sees one answer. It does so after any failure but an interruption, so each becomes one.
 * The app then hears that the answer is lost, as on iPhones, and leads the member to what came of it.
 *
 * A call still goes out again where the server has refused it unread, or the connection had been closed before: else a
 * tap right after a change of networks would fail. A closed one fails within 20 ms, and hardly any call is that fast.
 */
const sendOnce = `{ chain ->
          val start = System.nanoTime()
          try {
            chain.proceed(chain.request())
          } catch (error: java.io.IOException) {
            val wasClosed = System.nanoTime() - start < 20_000_000
            if (chain.request().method == "GET" || wasClosed || "REFUSED_STREAM" in error.toString()) throw error
            throw java.io.InterruptedIOException(error.message)
          }
        }`

/**
 * The limits below also end what only takes long, as in a lift: pages would fail, and pictures stay empty. So a call
 * that only reads goes out once more. A second later, Android also knows whether the old connection is dead.
 *
 * An order is not sent again: the server may have taken it, and led on to an address where nobody answers.
 */
const tryAgain = `{ chain ->
          try {
            chain.proceed(chain.request())
          } catch (error: java.net.SocketTimeoutException) {
            if (chain.request().method != "GET") throw error
            Thread.sleep(1500)
            chain.proceed(chain.request())
          }
        }`

/**
 * React Native sets no limits. Where an IPv6 address leads nowhere, Android would never try IPv4. With 10 s for each
 * address, it gets to the third before a call is over, after 30 s.
 *
 * A connection may also die without a word, as in a lift or between two networks. Android would send all later calls
 * and pictures there, for up to a quarter of an hour. So calls leave one that does not answer a ping within 30 s, and
 * pictures one that is silent for two minutes: on a slow line, a ping would wait behind them.
 */
const clients = `    ${network}.OkHttpClientProvider.setOkHttpClientFactory {
      ${network}.OkHttpClientProvider.createClientBuilder()
        .connectTimeout(10, ${seconds})
        .readTimeout(120, ${seconds})
        .addInterceptor ${tryAgain}
        .addNetworkInterceptor ${sendOnce}
        .build()
    }
    ${network}.NetworkingModule.setCustomClientBuilder { it.pingInterval(30, ${seconds}) }`

/** A lost connection neither makes an order twice, nor keeps the app from its back end. */
module.exports = function withLostConnections(config) {
  return withMainApplication(config, (android) =>
    addCode(android, 'lost-connections', clients, /super\.onCreate\(\)/),
  )
}

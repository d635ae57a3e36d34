/** Only this computer reaches what the commands start, unless HOST names its address in the network. */
export const host = process.env.HOST || 'localhost'

/** "localhost" has two addresses, and Android devices know only this one. */
export const hostname = process.env.HOST || '127.0.0.1'

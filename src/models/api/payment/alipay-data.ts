/** The parameters of an order that the service has signed for Alipay, none of them decoded. */
export class AlipayData {
  readonly #data = new Map<string, string>()

  static fromString(order: string) {
    const alipayData = new AlipayData()
    for (const part of order.split('&')) {
      const [, key, value] = /^([^=]+)=(.*)$/s.exec(part) ?? []
      if (key !== undefined && value !== undefined) alipayData.#data.set(key, value)
    }
    return alipayData
  }

  toString() {
    return [...this.#data].map(([key, value]) => (value ? `${key}=${value}` : key)).join('&')
  }
}

// All that the language has gained between Safari 15 and the edition that tsconfig.json allows.
{
  const supply = (owner, functions) => {
    for (const [name, value] of Object.entries(functions)) {
      if (!owner[name])
        Object.defineProperty(owner, name, { value, writable: true, configurable: true })
    }
  }

  function at(index) {
    return this[index < 0 ? this.length + index : index]
  }

  supply(String.prototype, { at })
  supply(Object.getPrototypeOf(Uint8Array.prototype), { at })
  supply(Object, { hasOwn: (object, key) => !!Object.getOwnPropertyDescriptor(object, key) })
  supply(Array.prototype, {
    at,
    findLastIndex(fits) {
      let index = this.length - 1
      while (index >= 0 && !fits(this[index], index, this)) index--
      return index
    },
    findLast(fits) {
      return this[this.findLastIndex(fits)]
    },
    toReversed() {
      return [...this].reverse()
    },
    toSorted(compare) {
      return [...this].sort(compare)
    },
    toSpliced(...change) {
      const copy = [...this]
      copy.splice(...change)
      return copy
    },
    with(index, value) {
      return this.toSpliced(index, 1, value)
    },
  })
}

const escaped = text => String(text).replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`)

/** A template whose values are escaped, unless they are made by this function themselves. */
export function html(texts, ...values) {
  const inner = value =>
    Array.isArray(value) ? value.map(inner).join('') : (value?.html ?? escaped(value ?? ''))
  return { html: String.raw(texts, ...values.map(inner)) }
}

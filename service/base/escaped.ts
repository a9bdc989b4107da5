/** A text as it can stand in HTML. */
export const escaped = (text = '') => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`)

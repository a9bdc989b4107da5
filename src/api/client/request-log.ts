import type { HttpAnswer } from './send'

const secrets =
  /"(token|\w*password|joinpwd|captcha|policy|signature|sign|mastersign)"\s*:\s*"(?:[^"\\]|\\.)*"/g

const masked = (json: string) => json.replace(secrets, '"$1":"***"')

/** For debug builds. Passwords, codes and tokens never reach the console. */
export function logRequest(path: string, body: string, { status, text }: HttpAnswer) {
  console.debug(path, masked(body), status, masked(text))
}

import type { HttpAnswer } from './send'

const secrets =
  /"(token|password|oldpassword|newpassword|captcha|policy|signature)"\s*:\s*"(?:[^"\\]|\\.)*"/g

const masked = (json: string) => json.replace(secrets, '"$1":"***"')

/** For debug builds. Passwords, codes and tokens never reach the console. */
export function logRequest(path: string, body: string, { status, text }: HttpAnswer) {
  console.debug(path, masked(body), status, masked(text))
}

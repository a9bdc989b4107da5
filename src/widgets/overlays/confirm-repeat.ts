import { confirm } from './dialogs'

/** Asks before something is done again that may have been done, though no answer said so. */
export const confirmRepeat = () => confirm('上次提交可能已经成功\n是否已经核对，确认再次提交？')

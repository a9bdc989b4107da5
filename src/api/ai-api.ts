import { IDCardFrontOcrResponseContent, OcrRequestContent } from '#/models/api/ai/ocr-content'
import { slowQuestion } from './client/endpoint'

const ocr = slowQuestion('ai/ocr', OcrRequestContent, IDCardFrontOcrResponseContent)

/** Reads pictures that have been uploaded. */
export const aiApi = {
  /** The side of an identity card that shows the face. */
  ocrIDCardFace: (imageUrl: string) => ocr({ type: 'idcard', imageType: 'face', imageUrl }),
}

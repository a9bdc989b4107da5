import { expect, test } from 'vitest'
import { Media } from './media'
import { allUploaded } from './upload-checks'

test('a photo that is still on its way has not failed', () => {
  const photo = Media.upload(new File([], 'a.jpg'))
  const check = allUploaded('照片')
  expect(check([photo])).toBe('第1张照片正在上传, 请上传完成再保存!')
  photo.task.status = 'failed'
  expect(check([photo])).toBe('第1张照片上传失败')
  photo.task.status = 'success'
  expect(check([photo])).toBeUndefined()
})

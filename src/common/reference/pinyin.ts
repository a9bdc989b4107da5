let dictionary: Promise<typeof import('pinyin-pro')> | undefined

/**
 * Gives the function that writes a text in pinyin, lower case, without tones, a blank between the
 * syllables. Its dictionary is large and comes with the first call.
 *
 *     const pinyin = await loadPinyin('people')
 *     pinyin('曾小贤') // 'zeng xiao xian'
 */
export async function loadPinyin(of?: 'people') {
  dictionary ??= import('pinyin-pro')
  const { pinyin } = await dictionary.catch(error => {
    dictionary = undefined
    throw error
  })
  // 单 and 乐 sound different at the head of a person's name than in 单次保洁 and 乐山.
  const surname = of === 'people' ? 'head' : 'off'
  return (text = '') =>
    pinyin(text, { toneType: 'none', nonZh: 'consecutive', surname }).toLowerCase()
}

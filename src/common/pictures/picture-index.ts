import type { Database } from '@sqlite.org/sqlite-wasm'
import type { Picture } from './download-picture'

/** What is stored of the pictures, and when each was last used. Times in milliseconds. */
export class PictureIndex {
  /** When it was opened. To know that reads every row, and so fails where one is damaged. */
  readonly wasEmpty: boolean

  constructor(private readonly database: Database) {
    database.exec(`
      CREATE TABLE IF NOT EXISTS pictures (
        address TEXT PRIMARY KEY,
        size INTEGER NOT NULL,
        stored INTEGER NOT NULL,
        used INTEGER NOT NULL,
        valid_until INTEGER NOT NULL
      ) WITHOUT ROWID`)
    this.wasEmpty = !this.size
  }

  get size() {
    return Number(this.database.selectValue('SELECT total(size) FROM pictures'))
  }

  /** Notes that pictures are used. Gives the addresses of those that may have changed since. */
  use(pictures: Picture[], now = Date.now()) {
    // One transaction for all: each takes as long as a hundred rows.
    this.database.transaction(database => {
      for (const { address, blob, validUntil } of pictures) {
        if (validUntil === undefined) {
          database.exec('UPDATE pictures SET used = ? WHERE address = ?', { bind: [now, address] })
        } else {
          database.exec('REPLACE INTO pictures VALUES (?, ?, ?, ?, ?)', {
            bind: [address, blob.size, now, now, validUntil],
          })
        }
      }
    })
    return this.database.selectValues(
      'SELECT address FROM pictures WHERE used = ? AND stored < used AND valid_until < used',
      [now],
    ) as string[]
  }

  /** Drops those that were not used for the longest time, until the others fit. Gives their addresses. */
  shrink(size: number) {
    return this.database.selectValues(
      `DELETE FROM pictures WHERE address IN (
        SELECT address FROM (
          SELECT address, sum(size) OVER (ORDER BY used DESC, address) AS total FROM pictures
        ) WHERE total > ?
      ) RETURNING address`,
      [size],
    ) as string[]
  }
}

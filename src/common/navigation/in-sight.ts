import { createContext } from 'react'

/** False on a page that another one covers, and in a tab that is not the chosen one. */
export const InSight = createContext(true)

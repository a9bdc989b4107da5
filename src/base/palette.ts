/** What statuses and features are told apart by. As the colour of a text they go through `readable`. */
export const palette = {
  red: '#f44336',
  pink: '#ff6975',
  orange: '#ff9800',
  orangeAccent: '#ffab40',
  green: '#4caf50',
  blue: '#2196f3',
  indigoAccent: '#536dfe',
  purple: '#9c27b0',
  deepPurple: '#673ab7',
  grey: '#9e9e9e',
}

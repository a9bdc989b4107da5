const { sin, cos, sqrt, abs, PI } = Math

/** Of the Krasovsky ellipsoid: its long half axis, and the square of its eccentricity. */
const axis = 6378245
const eccentricity = 0.006693421622965943

/** Maps of China are shifted by some hundred metres against what satellites say (WGS-84). */
export function toGcj02({ latitude, longitude }: { latitude: number; longitude: number }) {
  const isInChina =
    longitude > 72.004 && longitude < 137.835 && latitude > 0.829 && latitude < 55.827
  if (!isInChina) return { latitude, longitude }

  const x = longitude - 105
  const y = latitude - 35
  const ripple = 20 * sin(6 * x * PI) + 20 * sin(2 * x * PI)
  const waves = (at: number, long: number, longest: number) =>
    (2 / 3) *
    (ripple +
      20 * sin(at * PI) +
      40 * sin((at * PI) / 3) +
      long * sin((at * PI) / 12) +
      longest * sin((at * PI) / 30))
  const north =
    -100 + 2 * x + 3 * y + 0.2 * y * y + 0.1 * x * y + 0.2 * sqrt(abs(x)) + waves(y, 160, 320)
  const east = 300 + x + 2 * y + 0.1 * x * x + 0.1 * x * y + 0.1 * sqrt(abs(x)) + waves(x, 150, 300)

  const angle = (latitude * PI) / 180
  const flattening = 1 - eccentricity * sin(angle) ** 2
  const metresPerDegree = (axis * PI) / 180 / sqrt(flattening)
  return {
    latitude: latitude + north / ((metresPerDegree * (1 - eccentricity)) / flattening),
    longitude: longitude + east / (metresPerDegree * cos(angle)),
  }
}

/**
 * Shifts a position by the offset that separates the two coordinate systems. Two series of
 * polynomial terms and sines, taken from a point at 105 degrees east and 35 north, give the offset
 * in metres. delta turns those metres into degrees, and gcj_encrypt adds them to the position.
 */
const { PI, sin, cos, sqrt, abs } = Math;

/** The Krasovsky ellipsoid of 1940: its semi-major axis in metres, and its eccentricity squared. */
const AXIS = 6378245;
const ECCENTRICITY = 0.006693421622965943;

const ripple = (x: number) => 20 * sin(6 * x * PI) + 20 * sin(2 * x * PI);

function transformLat(x: number, y: number): number {
  const waves =
    ripple(x) +
    20 * sin(y * PI) +
    40 * sin((y / 3) * PI) +
    160 * sin((y / 12) * PI) +
    320 * sin((y / 30) * PI);
  return -100 + 2 * x + 3 * y + 0.2 * y * y + 0.1 * x * y + 0.2 * sqrt(abs(x)) + (2 * waves) / 3;
}

function transformLon(x: number, y: number): number {
  const waves =
    ripple(x) +
    20 * sin(x * PI) +
    40 * sin((x / 3) * PI) +
    150 * sin((x / 12) * PI) +
    300 * sin((x / 30) * PI);
  return 300 + x + 2 * y + 0.1 * x * x + 0.1 * x * y + 0.1 * sqrt(abs(x)) + (2 * waves) / 3;
}

const outOfChina = (lat: number, lon: number) =>
  lon < 72.004 || lon > 137.8347 || lat < 0.8293 || lat > 55.8271;

function delta(lat: number, lon: number) {
  const angle = (lat * PI) / 180;
  const bend = 1 - ECCENTRICITY * sin(angle) ** 2;
  // Radii in metres at this latitude: along the meridian, and of the circle of latitude, which
  // shrinks with the cosine. A degree is radius * PI / 180 metres long, hence the divisions below.
  const meridian = (AXIS * (1 - ECCENTRICITY)) / bend ** 1.5;
  const parallel = (AXIS / sqrt(bend)) * cos(angle);
  return {
    lat: (transformLat(lon - 105, lat - 35) * 180) / (meridian * PI),
    lon: (transformLon(lon - 105, lat - 35) * 180) / (parallel * PI),
  };
}

/** From WGS-84, which watches measure in, to GCJ-02, which maps of China are drawn in. */
export function gcj_encrypt(lat: number, lon: number): { lat: number; lon: number } {
  // A position outside the rectangle comes back as it was: at 51.5, -0.1 the longitude is below
  // 72.004.
  if (outOfChina(lat, lon)) return { lat, lon };
  const offset = delta(lat, lon);
  return { lat: lat + offset.lat, lon: lon + offset.lon };
}

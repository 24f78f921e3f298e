/*
 * Holds a fixed table of cities with their weather, and finds the one that a position belongs to.
 * The rows are written in a short form that `city` spreads into full records, and `cityAt`
 * searches them by distance.
 */
import type { Coordinates } from '@/platform/phonePort';

/** A city that the phone can be in and the outside services know. */
export interface City extends Coordinates {
  name: string;
  region: string;
  country: string;
  /** Today, in °C. */
  warmth: number;
  /** The forecast's codes, day by day. */
  skies: number[];
  /** Only these does Baidu know. */
  chinese?: { name: string; province: string; district: string };
}

const city = (
  address: string,
  [latitude, longitude]: [number, number],
  warmth: number,
  skies: number[],
  chinese?: City['chinese'],
): City => {
  // Splits at a comma with a space, so 'Oslo, Oslo, Norway' gives name, region and country in this
  // order. A part beyond the third would be dropped.
  const [name = '', region = '', country = ''] = address.split(', ');
  return { name, region, country, latitude, longitude, warmth, skies, chinese };
};

/**
 * Each row gives latitude before longitude, the order in which `cityAt` reads a position too.
 */
export const cities: City[] = [
  city('Zurich, Zurich, Switzerland', [47.3769, 8.5417], 12, [116, 119, 296, 113, 113]),
  city('Geneva, Geneva, Switzerland', [46.2044, 6.1432], 14, [122, 116, 113, 176, 119]),
  city('London, England, United Kingdom', [51.5072, -0.1276], 11, [266, 302, 122, 116, 143]),
  city('Lisbon, Lisbon, Portugal', [38.7223, -9.1393], 22, [113, 113, 116, 113, 353]),
  city('Berlin, Berlin, Germany', [52.52, 13.405], 8, [119, 299, 122, 116, 113]),
  city('Oslo, Oslo, Norway', [59.9139, 10.7522], -4, [332, 338, 326, 113, 122]),
  city('New York, New York, United States', [40.7128, -74.006], 17, [302, 116, 113, 200, 119]),
  city('New Delhi, Delhi, India', [28.6139, 77.209], 34, [143, 113, 113, 116, 389]),
  city('São Paulo, São Paulo, Brazil', [-23.5558, -46.6396], 26, [389, 305, 116, 113, 176]),
  city('Sydney, New South Wales, Australia', [-33.8688, 151.2093], 24, [113, 353, 116, 119, 113]),
  city('Shanghai, Shanghai, China', [31.2304, 121.4737], 19, [296, 122, 116, 113, 302], {
    name: '上海市',
    province: '上海市',
    district: '浦东新区',
  }),
  city('Beijing, Beijing, China', [39.9042, 116.4074], 6, [248, 113, 116, 323, 113], {
    name: '北京市',
    province: '北京市',
    district: '朝阳区',
  }),
  city('Shenzhen, Guangdong, China', [22.5431, 114.0579], 28, [356, 353, 116, 113, 119], {
    name: '深圳市',
    province: '广东省',
    district: '南山区',
  }),
];

/** The city within about a degree of "latitude,longitude". */
export function cityAt(position = ''): City | undefined {
  // A missing or unreadable number becomes NaN. The distance is then NaN as well, which is not
  // below 1, so no city is found.
  const [latitude = NaN, longitude = NaN] = position.split(',').map(Number);
  // Measures plainly in degrees, without regard to how longitudes narrow towards the poles.
  // "47.9,8.5" lies about 0.52 from Zurich and finds it, while "48.4,8.5" lies about 1.02 away and
  // finds nothing. Were two cities in reach, the earlier in the table would win.
  return cities.find(
    (each) => Math.hypot(each.latitude - latitude, each.longitude - longitude) < 1,
  );
}

import { outsideKeys } from '../../phone/settings';
import type { Site } from '../Site';

/** Where Baidu finds whoever asks: in Beijing, in GCJ-02 and as texts. A wrong key is refused with a 200. */
export const area = ({ paths }: Site): void => {
  paths.get('/baidu/location/ip', (context) =>
    context.json(
      context.req.query('ak') === outsideKeys.baiduKey && context.req.query('coor') === 'gcj02'
        ? {
            status: 0,
            content: { address: '北京市', point: { x: '116.40752600', y: '39.90403000' } },
          }
        : { status: 200, message: 'APP不存在，AK有误' },
    ),
  );
};

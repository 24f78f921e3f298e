import type { WebPage } from '@/platform/phonePort';
import type { PhoneModule } from '../Phone';

/** The simulator has one address. Sites of other origins are called `https://<name>.example`, and lie under `/outside/<name>`. */
const otherSite = /^https?:\/\/([\w-]+)\.example(?=\/)/;

/** What the phone's web view fetches, over the phone's network. */
export const module: PhoneModule = {
  name: 'WebPages',
  create: ({ network, serviceAddress }) => ({
    async load(address: string, appName: string): Promise<WebPage> {
      const served = address.replace(otherSite, `${serviceAddress}/outside/$1`);
      if (!served.startsWith(`${serviceAddress}/`)) throw new Error('There is no such site');
      const answer = await network.over(fetch)(served, {
        headers: { 'Cache-Control': 'no-cache', 'User-Agent': appName },
      });
      if (!answer.ok) throw new Error(`The answer is ${answer.status}`);
      return { address, html: await answer.text() };
    },
  }),
};

/*
 * Serves the community's web page, its news feed and the photos posted to it. Posts and photos are
 * kept in memory and shared by all accounts of the site. A photo goes into an array, its post
 * carries an address that ends in the photo's index, and the picture route turns that index back
 * into the file.
 */
import { communityPage } from '../community/communityPage';
import { refusal, type Site } from '../Site';

interface Post {
  author: string;
  text?: string;
  /** Its address. */
  picture?: string;
}

/** The community: its web app, and what people post to it. */
export const area = (site: Site) => {
  const { paths, people } = site;
  const pictures: File[] = [];
  /** The latest first. */
  const posts: Post[] = [
    { author: 'Lea Favre', text: 'First swim in the lake this year. Twelve degrees!' },
    { author: 'Jonas Brandt', text: 'Thirty days in a row above 10,000 steps.' },
  ];
  // Without a first name the email stands in, and an account without a person gets an empty name.
  const nameOf = (account: string) => {
    const { email = '', profile } = people.get(account) ?? {};
    return profile?.firstname ? `${profile.firstname} ${profile.lastname}` : email;
  };

  const branch = site.name === 'production' ? 'master' : 'develop';
  paths.get(`/web/community/community/v2/${branch}/index.html`, (context) =>
    context.html(communityPage(`/${site.name}`, context.req.query())),
  );

  paths.get('/v1/news/feed', (context) =>
    context.json({ name: nameOf(site.account(context)), posts }),
  );

  paths.post('/v1/news/message', async (context) => {
    const author = nameOf(site.account(context));
    const { data, photo } = await context.req.parseBody();
    if (typeof data !== 'string') throw refusal(400, 'No data');
    // `push` returns the new length, so one less is the photo's index: the first photo gets 0.
    // Photos mustn't be removed or reordered, or the addresses in older posts would lead to other
    // pictures.
    const picture =
      photo instanceof File ? `/${site.name}/news/pictures/${pictures.push(photo) - 1}` : undefined;
    posts.unshift({ author, picture });
    return context.json({});
  });

  paths.get('/news/pictures/:at', (context) => {
    const picture = pictures[Number(context.req.param('at'))];
    if (!picture) throw refusal(404, 'No such picture');
    return context.body(picture.stream(), 200, { 'Content-Type': picture.type });
  });

  return { posts, pictures };
};

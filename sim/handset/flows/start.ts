import { expect } from 'vitest';
import { flow } from '../flow';
import { isText, textOf } from '../screen/View';

const firstPages = [
  { who: 'signed out', scene: 'first start', shows: 'SIGN UP WITH YOUR EMAIL', open: 'account' },
  { who: 'signed in', scene: 'watch', shows: 'STEPS', open: 'account|home' },
];

/** The lists of routes, the frames of tabs, and what the start asks of the scale. */
const alwaysRun = /[rR]outeConf|Stack\.tsx|scale\/services\/(client|records|state\/writers)\.ts/;

for (const { who, scene, shows, open } of firstPages)
  flow(`the first page runs only what it needs, ${who}`, { scene }, async ({ app, os }) => {
    const { handset } = app;
    let run: string[] | undefined;
    handset.screen.onCommit.add(() => {
      if (!run && app.shows(shows)) run = handset.modulesRun();
    });
    const modules = await app.until(() => run);
    process.stdout.write(`Modules run at the first page, ${os}, ${who}: ${modules.length}\n`);

    const later = RegExp(
      `^/src/(scale|i18n/(?!en/|cities/)\\w+|screens/(?!${open}|shared|plain)\\w+)/`,
    );
    expect(modules.filter((file) => later.test(file) && !alwaysRun.test(file))).toEqual([]);
    const scaling = app
      .views()
      .filter((view) => isText(view) && view.props.allowFontScaling !== false);
    expect(scaling.map(({ node }) => textOf(node))).toEqual([]);
  });

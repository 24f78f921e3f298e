const { withMainActivity } = require('expo/config-plugins');

/** An activity that Android brings back still holds the link with which it began. */
const forget = `
    val isBroughtBack = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isBroughtBack) intent.data = null`;

/** A link that is pressed while such an activity begins comes before the app's code can hear of it. */
const keep = `override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`;

/** Has Android's activity hold a link only when that was pressed: the app opens what it holds. */
module.exports = (config) =>
  withMainActivity(config, (project) => {
    const { contents, path } = project.modResults;
    const imports = 'import android.os.Bundle\n';
    const begin = 'override fun onCreate(savedInstanceState: Bundle?) {';
    if (!contents.includes(imports) || !contents.includes(begin) || contents.includes('NewIntent'))
      throw new Error(`${path} can't be told which links to keep`);
    project.modResults.contents = contents
      .replace(imports, `import android.content.Intent\n${imports}`)
      .replace(begin, `${keep}\n\n  ${begin}${forget}`);
    return project;
  });

import {CodeGenerator, type ConfigPlugin, withMainActivity} from 'expo/config-plugins';

const forget = `    // What started the app, a link or a notification, is named again when Android draws the app anew, and
    // when the seller returns by the list of recent apps. It has been followed by then.
    val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }`;

const takeUp = `  // Android may have ended the app in the background: its code is only starting, and asks for the link later.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** Each link that the seller taps on an Android phone leads somewhere once, also the same one again. */
const withLinksFollowedOnce: ConfigPlugin = config =>
  withMainActivity(config, withFile => {
    const {modResults: file} = withFile;
    const insert = (tag: string, anchor: RegExp, newSrc: string) => {
      const options = {src: file.contents, newSrc, anchor, tag, offset: 0, comment: '//'};
      file.contents = CodeGenerator.mergeContents(options).contents;
    };
    insert('forget-followed-link', /super\.onCreate\(/, forget);
    insert('take-up-link', /override fun onCreate\(/, takeUp);
    return withFile;
  });

export default withLinksFollowedOnce;

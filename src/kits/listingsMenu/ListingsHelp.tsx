import {envConfig} from '@/runtime/config';
import {ModalWithWebView} from '@/shell/webview';

const helpPage = `${envConfig.STATIC_HOST}/stallwick-app/listings-static/listings_help_static.html`;

interface ListingsHelpProps {
  headerTitle?: string;
  visible: boolean;
  /** The id of the part of the page to begin with. */
  section?: string;
  onDismiss: () => void;
}

/** What sellers read about their listings. */
export const ListingsHelp = ({
  headerTitle = 'Listings Help',
  section = '',
  ...rest
}: ListingsHelpProps) => (
  <ModalWithWebView
    {...rest}
    headerTitle={headerTitle}
    source={{uri: section ? `${helpPage}#${section}` : helpPage}}
  />
);

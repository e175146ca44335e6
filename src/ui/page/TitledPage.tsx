import {
  DrawerActions,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {isRecord} from '@/runtime/util';
import {RefreshFailure} from '../display/RefreshFailure';
import {CloseIcon} from '../icons/glyphs';
import {HamburgerIcon} from '../icons/HamburgerIcon';
import {LowerEdge, useLowerEdge} from '../layout/lowerEdge';
import {OvColors} from '../theme/colours';
import {Dimens} from '../theme/dimensions';
import {useBackIcon} from './backNavigation';
import {type NavbarLayoutProps} from './NavbarLayout';
import {NavbarLayoutWrapper} from './NavbarLayoutWrapper';
import {Page} from './Page';
import {type Unsent, UnsentStrip} from './UnsentStrip';
import {useWayBack, type WayBack} from './useWayBack';

/** What the page waits for, as `useLoad` gives it. */
interface Awaited {
  loading?: boolean;
  error?: unknown;
  /**
   * Where there is some, it stays on the page also when asking for it again fails, and the page says so.
   * `null` once nothing is awaited any more: the server had no answer, which is a failure, too.
   */
  data?: unknown;
  reload?: () => unknown;
}

interface TitledPageProps extends WayBack, Pick<NavbarLayoutProps, 'titleSelectable' | 'variant'> {
  title: string;
  /**
   * What leads out: the look's own back icon; a cross, for what opened over other work; or "menu" on
   * the first screen of an area, which has the drawer to open in that look, and no bar above the tab bar.
   */
  exit?: 'back' | 'cross' | 'menu';
  /** At the end of the bar, each with a press of its own. */
  actions?: ReactNode;
  /** Takes the bar's place, say while the seller searches or picks among rows. */
  bar?: ReactNode;
  /** Without it the content is there at once. */
  request?: Awaited;
  /** Takes the content's place once the server says that what the page is about is gone. */
  missing?: ReactNode;
  /** Of a form over a record: the seller reads what in it isn't saved, and may have the record's values back. */
  unsent?: Unsent;
  /** Stays below the content while that scrolls. Not there without the content. */
  foot?: ReactNode;
  /** Of the content's place. */
  style?: StyleProp<ViewStyle>;
  /** In a `Page.Scroll` where it may be higher than the screen; lists scroll by themselves. */
  children?: ReactNode;
}

/** The usual page: a bar with the way back, and a content that loads, may fail, and has a foot. */
export function TitledPage({
  title,
  titleSelectable,
  exit = 'back',
  actions,
  variant,
  bar,
  request: {loading = false, error, data, reload} = {},
  missing,
  unsent,
  foot,
  style,
  children,
  ...wayBack
}: TitledPageProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const hasBottomTabs = useHasBottomTabs();
  const edge = useLowerEdge();
  const BackIcon = useBackIcon();
  const goBack = useWayBack(wayBack);

  const isHome = exit === 'menu' && (!hasBottomTabs || edge === 'tabBar');
  const openDrawer = () => navigation.dispatch(DrawerActions.openDrawer());
  const isGone = !!missing && isRecord(error) && error.httpStatus === 404;
  const hasFailed = !isGone && data == null && (!!error || (data === null && !loading));
  const hasFoot = !!foot && !loading && !hasFailed && !isGone;
  return (
    <Page>
      {bar || (
        <NavbarLayoutWrapper
          title={title}
          titleSelectable={titleSelectable}
          variant={variant}
          Actions={isGone ? undefined : [{Component: <>{actions}</>}]}
          BackIcon={isHome ? HamburgerIcon : exit === 'cross' ? CloseIcon : BackIcon}
          onBackPress={isHome ? openDrawer : goBack}
        />
      )}
      <LowerEdge value={hasFoot ? 'nothing' : edge}>
        <Page.Body
          loading={loading}
          error={hasFailed && (error || true)}
          onRetry={reload}
          style={style}>
          {isGone ? (
            missing
          ) : (
            <>
              <RefreshFailure of={{error, data, reload}} />
              {unsent && <UnsentStrip {...unsent} />}
              {children}
            </>
          )}
        </Page.Body>
      </LowerEdge>
      {hasFoot && <Page.Footer style={styles.foot}>{foot}</Page.Footer>}
    </Page>
  );
}

const styles = StyleSheet.create({
  foot: {
    paddingVertical: Dimens.Keyline8,
    paddingHorizontal: Dimens.Keyline12,
    borderTopWidth: 1,
    borderTopColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
});

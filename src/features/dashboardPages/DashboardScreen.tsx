import {type ScreenProps} from '@/routes';
import {DashboardPageScreen} from './DashboardPageScreen';
import {linkedPage, pages, type Params} from './pages';

/** The screen of every route that shows a page of the web dashboard. */
export default function DashboardScreen({route}: ScreenProps) {
  const params: Params = {...route.params};
  return <DashboardPageScreen page={pages[route.name] ?? linkedPage(params)} params={params} />;
}

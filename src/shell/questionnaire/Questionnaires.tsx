import {NavigationRouteContext} from '@react-navigation/native';
import {type ReactElement, type ReactNode, useContext, useEffect, useState} from 'react';
import {afterInteractions} from '@/platform/idle';
import {ErrorBoundary} from '@/ui/overlays';
import {NavbarFrame} from '@/ui/page';

/** Opens what the marketplace asks the sellers on a page. Most pages ask nothing, and load nothing. */
function FeedbackHandler() {
  const page = useContext(NavigationRouteContext)?.name;
  const [questionnaire, setQuestionnaire] = useState<ReactElement>();

  useEffect(() => {
    let isHere = true;
    const load = async () => {
      await afterInteractions();
      const {findSurvey} = await import('./pageSurveys/findSurvey');
      const survey = page && (await findSurvey(page));
      if (!survey || !isHere) return;
      const {openQuestionnaire} = await import('./openQuestionnaire');
      const opened = await openQuestionnaire(survey);
      if (isHere) setQuestionnaire(opened);
    };
    load().catch(() => {}); // Nobody is asked then.
    return () => {
      isHere = false;
    };
  }, [page]);

  return <ErrorBoundary>{({error}) => !error && questionnaire}</ErrorBoundary>;
}

/** Lets every page ask its questionnaire, from beside its navbar. */
export function Questionnaires({children}: {children: ReactNode}) {
  const around = useContext(NavbarFrame);
  const withQuestionnaire = (navbar: ReactElement) =>
    around(
      <>
        <FeedbackHandler />
        {navbar}
      </>,
    );
  return <NavbarFrame value={withQuestionnaire}>{children}</NavbarFrame>;
}

import {envConfig} from '@/runtime/config';

const onboardingPage = `${envConfig.DASHBOARD_ORIGIN}/index.html#dashboard/sellerOnboarding?onboardingState=onboardingDashboard`;

/** The onboarding page sometimes loads before it knows its session, and then never learns it. */
export const reloadLostOnboarding = `(function () {
  var token = document.getElementById('seller_session_unique_token');
  if (token && token.value === 'undefined' && location.href === ${JSON.stringify(onboardingPage)}) {
    location.reload();
  }
})()`;

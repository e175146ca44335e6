import {useEffect, useState} from 'react';
import {forgetDashboardSession} from '@/runtime/session';
import {Loader} from '@/ui/display';
import {WebViewScreenBase, type WebViewScreenBaseProps} from './WebViewScreenBase';

/** A page of the web dashboard for visitors. It knows none of the sellers who used this phone. */
export function SellerDashboardLoggedOutWebView(props: WebViewScreenBaseProps) {
  const [isForgotten, setForgotten] = useState(false);
  useEffect(() => void forgetDashboardSession().then(() => setForgotten(true)), []);
  return isForgotten ? <WebViewScreenBase {...props} /> : <Loader />;
}

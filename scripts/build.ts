import {buildForBrowser, buildForPhones} from './exportApp';

buildForBrowser();
buildForPhones();

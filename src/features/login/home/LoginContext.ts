import {createContext, useContext} from 'react';
import {type SavedAccount} from './savedAccount';
import {type LoginStep} from './steps';

/** Where the server wrote to, made unreadable by the server itself. */
export interface MaskedUserDetails {
  emailId?: string | null;
  contactNo?: string | null;
}

/** What the steps of one login hand to each other. */
export interface LoginContextValue {
  changeTab(step: LoginStep): void;
  /** As the seller typed it: in this login, else in the last one on this phone. */
  getAccountName(): SavedAccount | undefined;
  saveAccountName(name: string, asksForCode?: boolean): void;
  /** Stands for the password that the server has accepted, until the session begins. */
  getOtpToken(): string;
  setOtpToken(token: string): void;
  getMaskedUserDetails(): MaskedUserDetails | undefined;
  saveMaskedUserDetails(details: MaskedUserDetails): void;
}

export const LoginContext = createContext<LoginContextValue | null>(null);

export const useLoginContext = () => useContext(LoginContext)!;

import {type ReactNode} from 'react';
import {ApolloProvider} from '@apollo/client/react';
import {graphQLClient} from './client';

/** Gives the screens below it the queries and mutations of the app's one client. */
export const GraphQLClientProvider = ({children}: {children: ReactNode}) => (
  <ApolloProvider client={graphQLClient}>{children}</ApolloProvider>
);

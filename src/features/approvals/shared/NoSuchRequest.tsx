import {type RequestError, serverWords} from '@/runtime/net';
import {EmptyHolder} from '@/ui/display';
import {Text} from '@/ui/text';

interface NoSuchRequestProps {
  error: RequestError | null;
  onSearch: () => void;
}

/** A server that breaks down says nothing of the request. */
const isUnknown = ({isLost, httpStatus}: RequestError) => isLost || Number(httpStatus) >= 500;

/** No request goes by the id that was asked for, unless nobody could tell. */
export const NoSuchRequest = ({error, onSearch}: NoSuchRequestProps) => (
  <EmptyHolder
    message={
      error && isUnknown(error) ? (
        serverWords(error, 'Something went wrong. Please try again.')
      ) : (
        <>
          Sorry, we are not able to find what you are looking for! Kindly search for a{' '}
          <Text fontWeight="bold">Request ID</Text>
        </>
      )
    }
    action={{onPress: onSearch}}
  />
);

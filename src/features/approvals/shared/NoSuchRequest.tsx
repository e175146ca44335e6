import {EmptyHolder} from '@/ui/display';
import {Text} from '@/ui/text';

/** No request goes by the id that was asked for. */
export const NoSuchRequest = ({onSearch}: {onSearch: () => void}) => (
  <EmptyHolder
    message={
      <>
        Sorry, we are not able to find what you are looking for! Kindly search for a{' '}
        <Text fontWeight="bold">Request ID</Text>
      </>
    }
    action={{onPress: onSearch}}
  />
);

import {ListError as BaseListError, type ListErrorProps} from '@/ui/lists';

export const ListError = (props: Omit<ListErrorProps, 'action'>) => (
  <BaseListError action="RETRY" {...props} />
);

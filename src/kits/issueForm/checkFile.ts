import {checkSupportFile} from '@/kits/conversation';
import {type Attachment} from '@/runtime/files';
import {GetReadableSize} from '@/ui/files';
import {type IssueFormField} from './issueFields';

/** What keeps a file from going into a field. */
export async function checkFile(
  {maxSize, components}: IssueFormField,
  file: Attachment,
): Promise<string | undefined> {
  if (!file.name.trim() || !file.type.trim()) {
    return 'Incorrect file name format. Either name or extension is missing';
  }
  const [problem] = (await checkSupportFile(file)).split('\n');
  if (problem) return problem;
  const limit = components?.maxSize ?? maxSize;
  return limit && file.size > limit
    ? `Attachment size must NOT be more than ${GetReadableSize(limit)}`
    : undefined;
}

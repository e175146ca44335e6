import {type PickedDocument, pickDocuments} from '@/platform/documentPicker';
import {dropPicked} from '@/platform/pickedFiles';
import {fixAttachmentName, validateAttachment} from '@/runtime/files';
import {Button} from '../buttons/Button';
import {Row} from '../layout/Row';
import {picked} from './picked';

interface FilePickerProps {
  /** The button's label. */
  title: string;
  selectionType?: 'SINGLE' | 'MULTIPLE';
  /** With a size limit in bytes, each file's size and name are checked. */
  options?: {maxFileSize?: number};
  disabled?: boolean;
  onUploadPress?(): void;
  /** Receives the files that are good; the caller uploads them. */
  onFilesSelected(files: PickedDocument[]): void;
  /** Receives what is wrong with the others. */
  onError?(problems: string[]): void;
}

/** The button that picks documents for a form. */
export function FilePicker({
  title,
  selectionType,
  options,
  disabled,
  onUploadPress,
  onFilesSelected,
  onError,
}: FilePickerProps) {
  const pick = async () => {
    onUploadPress?.();
    const files = await picked(pickDocuments(selectionType !== 'SINGLE'));
    const checked = await Promise.all(files.map(file => check(file, options?.maxFileSize)));
    const accepted = checked.filter(({problem}) => !problem).map(({file}) => file);
    const problems = checked.map(({problem}) => problem).filter(Boolean);
    if (accepted.length) onFilesSelected(accepted);
    if (problems.length) onError?.(problems);
  };
  return (
    <Row>
      <Button size="sm" variant="outline" disabled={disabled} onPress={pick}>
        {title.toUpperCase()}
      </Button>
    </Row>
  );
}

async function check(document: PickedDocument, maxFileSize?: number) {
  const file = {...document};
  fixAttachmentName(file);
  const problem = maxFileSize ? await validateAttachment(file, maxFileSize) : '';
  if (problem) dropPicked(file.uri);
  return {file, problem};
}

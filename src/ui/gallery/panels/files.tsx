/*
 * Shows the file components with made-up data: one live picker, then rows and a viewer with fixed
 * props. A selection flows from FilePicker into local state and comes out as one AttachmentRow per
 * file, while reported problems end up as a line of text. The row actions are empty functions, so
 * pressing them changes nothing.
 */
import {useState} from 'react';
import type {PickedDocument} from '@/platform/documentPicker';
import {AttachmentRow} from '../../files/AttachmentRow';
import {FilePicker} from '../../files/FilePicker';
import {FileViewer} from '../../files/FileViewer';
import {Text} from '../../text/Text';
import {Sample} from '../Sample';

const {TYPE} = AttachmentRow;
/**
 * Spread after Retry in the failed sample, which gives {Retry, Remove} in that order.
 */
const remove = {Remove: () => {}};
const longName = 'Brand authorisation letter of Nandi Textiles for 2026.pdf';

/**
 * setFiles is handed over directly, so a new selection replaces the list instead of adding to it.
 * Rows are keyed by file name.
 */
function PickedFiles() {
  const [files, setFiles] = useState<PickedDocument[]>([]);
  // Holds one string: the problems 'A' and 'B' become 'A. B'.
  const [problems, setProblems] = useState('');
  return (
    <>
      <FilePicker
        title="Upload bills"
        options={{maxFileSize: 1_000_000}}
        onFilesSelected={setFiles}
        onError={found => setProblems(found.join('. '))}
      />
      <Text>{problems}</Text>
      {files.map(({name, size}) => (
        <AttachmentRow key={name} fileName={name} size={size} actions={remove} />
      ))}
    </>
  );
}

export const FilesPanel = () => (
  <>
    <Sample title="FilePicker">
      <PickedFiles />
    </Sample>
    <Sample title="AttachmentRow: picked, on its way, uploaded, failed, a long name">
      <AttachmentRow fileName="bill.pdf" size={1_500_000} />
      <AttachmentRow fileName="bill.pdf" size={1_500_000} loading actions={remove} />
      <AttachmentRow fileName="bill.pdf" size={512} type={TYPE.SUCCESS} actions={remove} />
      <AttachmentRow
        fileName="bill.pdf"
        size={512}
        type={TYPE.ERROR}
        actions={{Retry: () => {}, ...remove}}
      />
      <AttachmentRow fileName={longName} size={1_500_000} actions={remove} />
      <AttachmentRow fileName={longName} maxFileNameWidth={0} actions={remove} />
    </Sample>
    <Sample title="FileViewer">
      <FileViewer title={longName} file={{url: 'https://files.example/letter.pdf'}} />
    </Sample>
  </>
);

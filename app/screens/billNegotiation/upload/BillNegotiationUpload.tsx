/*
 * Collects the pages of a bill from the camera, the photo library or PDF files. A press on a
 * source runs its picker, drops files that are too large and passes the others to addBillImage one
 * at a time. The parent holds the list, and the pages shown below the sources come from its
 * billImages. A bill is optional: the footer button leads on in either case, and only its look and
 * label change.
 */
import { Button, Card, ContentRow, type IconName } from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';
import { documentPicker } from '~/platform/documentPicker/documentPicker';
import { imagePicker } from '~/platform/imagePicker/imagePicker';
import { logger } from '~/utilities/logger/logger';
import type { BillImage, BillNegotiationData } from '../BillNegotiationData';
import { Step } from '../Step';
import { BillImageItem } from './BillImageItem';

interface Props {
  billNegotiationData: BillNegotiationData;
  addBillImage: (image: BillImage) => void;
  /**
   * Takes the position in the current billImages, so it is valid only for the list that was last
   * rendered.
   */
  removeBillImage: (index: number) => void;
  navigateToBillNegotiationInfo: () => void;
}

/**
 * Describes one way to add pages. The format and uploadType are fixed by the source and copied to
 * each page it yields, since the pickers return only an address, a name and a size.
 */
interface Source extends Pick<BillImage, 'format' | 'uploadType'> {
  label: string;
  icon: IconName;
  failure: string;
  /**
   * Null is treated like an empty list. A rejected promise leads to the source's failure text.
   */
  pick: () => Promise<{ uri: string; name: string | null; size: number | null }[] | null>;
}

/**
 * Comes to 15,728,640 bytes. The alert below states the limit as fixed text, so the two have to be
 * changed together.
 */
const MOST_BYTES = 15 * 1024 * 1024;

const SOURCES: Source[] = [
  {
    label: 'Take a photo',
    icon: 'camera',
    format: 'jpg',
    uploadType: 'camera',
    failure: 'Allow the camera in your phone’s settings, or choose a photo.',
    pick: () => imagePicker.takePhoto(),
  },
  {
    label: 'Choose photos',
    icon: 'addCircle',
    format: 'jpg',
    uploadType: 'library',
    failure: 'We couldn’t open that photo.',
    pick: () => imagePicker.pickPhotos(),
  },
  {
    label: 'Choose a PDF',
    icon: 'description',
    format: 'pdf',
    uploadType: 'document',
    failure: 'We couldn’t open that file.',
    pick: () => documentPicker.pick({ types: ['application/pdf'], multiple: true }),
  },
];

export function BillNegotiationUpload({
  billNegotiationData: { billImages, serviceName },
  addBillImage,
  removeBillImage,
  navigateToBillNegotiationInfo,
}: Props) {
  const add = async ({ pick, format, uploadType, failure }: Source) => {
    try {
      const picked = (await pick()) ?? [];
      // A file of exactly the limit is kept. An unknown size counts as 0 and passes too, so such a
      // file can still fail for its size when the form is submitted.
      const fitting = picked.filter(({ size }) => (size ?? 0) <= MOST_BYTES);
      // Adds what fits even if other files do not: of three files with one too large, two are
      // added and a single alert follows.
      for (const { uri, name } of fitting)
        addBillImage({ uri, fileName: name, format, uploadType });
      // Checks the size here, because the user can still choose another file. An error at the end
      // would lose the whole form.
      if (fitting.length < picked.length)
        void showAlert({ title: 'Error', message: 'Uploaded bill is too large (15MB maximum).' });
    } catch (error) {
      // Covers the whole picking step, so one source that fails leaves the pages already added in
      // place.
      logger.warn('A bill could not be picked', { uploadType, error });
      void showAlert({ title: 'Error', message: failure });
    }
  };
  const hasBill = billImages.length > 0;
  return (
    <Step
      title="Add your latest bill"
      description={`Include every page, so that we can see what ${serviceName || 'your provider'} charges you for.`}
      footer={
        <Button
          variant={hasBill ? 'primary' : 'secondary'}
          label={hasBill ? 'Continue' : 'I don’t have my bill'}
          onPress={navigateToBillNegotiationInfo}
        />
      }
    >
      <Card variant="secondary">
        {SOURCES.map((source, index) => (
          <ContentRow
            key={source.label}
            label={source.label}
            icon={{ name: source.icon }}
            indicator="chevronRight"
            border={index < SOURCES.length - 1}
            accessibilityLabel={source.label}
            onPress={() => void add(source)}
          />
        ))}
      </Card>
      {billImages.map((image, index) => (
        <BillImageItem
          key={image.uri}
          image={image}
          index={index}
          onRemove={() => removeBillImage(index)}
        />
      ))}
    </Step>
  );
}

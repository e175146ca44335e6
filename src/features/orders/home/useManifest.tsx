import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {useAction} from '@/runtime/net';
import {useRenewal} from '@/runtime/renewal';
import {ask, Message, showToast} from '@/ui/overlays';
import {FORM_ACTION, FormSelectDrawer} from '@/ui/select';
import {downloadManifest, FAILED_MANIFEST, fetchVendors, type PickupVendors} from './requests';
import {targets, tracker} from './targets';

const labelsOf = (vendors: NonNullable<PickupVendors['vendors']>) =>
  Object.fromEntries(
    vendors.flatMap(({pick_up_vendor: vendor, order_count, pick_up_slot_display: slot}) => {
      if (!vendor?.vendor_code) return [];
      const label = `Name: ${vendor.vendor_name}, Orders: ${order_count}, Pickup Slot: ${slot}`;
      return [[vendor.vendor_code, label]];
    }),
  );

/** The pickup's manifest: asks which vendor comes, and downloads the list of what goes along. */
export function useManifest() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const asking = useAction(fetchVendors);
  const downloading = useAction(downloadManifest);
  // Changed orders have other vendors. They get a new record, not an emptied one: a late answer about
  // the earlier orders is then written where nobody reads it.
  const known = useRef<{reply?: PickupVendors}>({});
  const forgetVendors = () => void (known.current = {});
  useRenewal(forgetVendors);
  useEffect(() => navigation.addListener('blur', forgetVendors), [navigation]);

  const download = async ({vendors}: PickupVendors) => {
    if (!vendors?.length) return showToast('No vendors to select');
    const vendorCode = await ask<string>(answer => (
      <FormSelectDrawer
        action={FORM_ACTION.SINGLE_SELECT}
        title="Select Vendor"
        allowed_values={labelsOf(vendors)}
        onCancel={() => answer()}
        onConfirm={([{value}]) => answer(value)}
      />
    ));
    if (vendorCode) await downloading.run(vendorCode);
  };

  const openManifest = async () => {
    tracker.target(targets.DOWNLOAD_MANIFEST).click();
    const asked = known.current;
    if (asked.reply) return download(asked.reply);
    const result = await asking.run();
    if (!result || !navigation.isFocused()) return;
    if (result.error) return showToast(FAILED_MANIFEST);
    asked.reply = result.data;
    if (result.data.count !== 0) return download(result.data);
    void ask(() => <Message>Orders not ready to ship. Please try after some time.</Message>);
  };

  return [{busy: asking.busy || downloading.busy}, {openManifest}] as const;
}

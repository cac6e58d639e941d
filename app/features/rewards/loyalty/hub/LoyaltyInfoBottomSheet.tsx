/*
 * Shows a bottom sheet of collapsible sections fetched from the back end when the sheet opens. Two
 * pieces of state, the sections and a failure flag, decide between the error card, the loading
 * view and the list. The list's ref is passed down as a callback, so that a section can scroll
 * itself into view.
 */
import { useRef, useState } from 'react';

import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import {
  LMBottomSheetFlatList,
  type SheetListHandle,
} from '#/core/sharedComponents/sheets/LMBottomSheetFlatList';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import { LMBottomSheetV3 } from '#/core/sharedComponents/sheets/LMBottomSheetV3';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { ProfileTabTerms } from '#/features/account/profile/components/ProfileTabTerms';
import { InfoSection, InfoSectionLoading, type LoyaltyTierInfoSection } from './TierInfoSection';

/**
 * With a single snap point, an open sheet has index 0, which onChange relies on.
 */
const SNAP_POINTS = ['80%'];

/** Explains the program, in the back-end's words. */
export const LoyaltyInfoBottomSheet = () => {
  const sheet = useRef<SheetHandle>(null);
  const list = useRef<SheetListHandle>(null);
  const [data, setData] = useState<LoyaltyTierInfoSection[]>([]);
  const [hasFailed, setHasFailed] = useState(false);

  const getStatusInfo = async () => {
    // Empty data without a failure is what renderBody takes for loading, so resetting both brings
    // the loading view back on a retry.
    setData([]);
    setHasFailed(false);
    try {
      const answer = await mobileApiProxyClient.getLoyaltyTierInfo();
      const sections = answer.data.info ?? [];
      setData(sections);
      // An empty answer counts as a failure. Otherwise the loading view would stay up with nothing
      // left to wait for.
      setHasFailed(sections.length === 0);
    } catch {
      setHasFailed(true);
    }
  };

  const renderBody = () => {
    // Has to come before the check for empty data, since a failed load leaves the data empty too.
    if (hasFailed) return <LMDefaultErrorCard onPress={() => void getStatusInfo()} />;
    if (data.length === 0) return <InfoSectionLoading />;
    return (
      <LMBottomSheetFlatList
        ref={list}
        data={data}
        keyExtractor={({ title }) => title}
        renderItem={({ item, index }) => (
          <InfoSection
            opened={index === 0}
            scrollToSection={() => list.current?.scrollToIndex({ index, animated: true })}
            section={item}
          />
        )}
        showsVerticalScrollIndicator={false}
      />
    );
  };
  return (
    <LMBottomSheetV3
      ref={sheet}
      handleComponent={null}
      onChange={index => {
        // Sections already loaded are kept when the sheet opens again. After a failure the data is
        // still empty, so reopening tries once more.
        if (index === 0 && data.length === 0) void getStatusInfo();
      }}
      snapPoints={SNAP_POINTS}
    >
      <LMBottomSheetHeader onClosePress={() => sheet.current?.close()} style={s.ph0}>
        <LMText
          I18nId="loyaltyV2.status.tierInfoTitle"
          accessibilityRole="header"
          numberOfLines={1}
          style={[s.f5, s.b, s.flx_i]}
        />
      </LMBottomSheetHeader>
      {renderBody()}
      <ProfileTabTerms containerStyle={[s.mt0, s.mb3]} />
    </LMBottomSheetV3>
  );
};

import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ListDropDown } from '@/components/dropdowns/ListDropDown';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { Notice } from '../journey/Notice';
import { DeviceList } from './DeviceList';
import type { DeviceTexts } from './deviceContent';
import { EidCheck } from './EidCheck';
import type { Device } from './useDevice';

interface DeviceFormProps {
  device: Device;
  texts: DeviceTexts;
  /** Of the page, so that the open list of models comes into view. */
  scrollRef: ComponentProps<typeof ListDropDown>['scrollRef'];
}

/** Asks which phone is to get the eSIM. */
export function DeviceForm({ device, texts, scrollRef }: DeviceFormProps) {
  const { entries, step, change } = device;
  const { brand, model, brandText, modelText, isAcknowledged } = entries;
  const { phoneBrand, phoneModel, brands, esimCheckWithEID: look = {} } = texts;
  if (!brands?.length) return null;
  return (
    <>
      <View style={styles.upper}>
        <DeviceList
          texts={phoneBrand}
          options={brands}
          chosen={brand}
          onChoose={(chosen) => change({ brand: chosen, model: undefined })}
          isUnlisted={step.unlisted === 'brand'}
          description={brandText}
          onDescribe={(text) => change({ brandText: text })}
        />
      </View>
      {step.unlisted !== 'brand' && (
        <View style={styles.lower}>
          <DeviceList
            isSearchable
            isDisable={!brand}
            scrollRef={scrollRef}
            texts={phoneModel}
            options={brand?.models}
            chosen={model}
            onChoose={(chosen) => change({ model: chosen })}
            isUnlisted={step.unlisted === 'model'}
            description={modelText}
            onDescribe={(text) => change({ modelText: text })}
          />
        </View>
      )}
      {step.asksForLook && (
        <Notice tone="warning" icon={look.icon} text={look.title}>
          <HTMLTextComponent isFlush text={look.description} />
          <EidCheck
            texts={look}
            isTicked={isAcknowledged}
            onChange={(isTicked) => change({ isAcknowledged: isTicked })}
          />
        </Notice>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // An open list lies over what follows it.
  upper: { zIndex: 2 },
  lower: { zIndex: 1 },
});

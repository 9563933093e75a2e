/*
 * Stacks five generated drawings and the biller's logo on a fixed canvas of 393 by 149. The slots
 * are absolutely positioned, so their order in the markup is the order of painting: a later one
 * covers an earlier one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import BillHeroCard from './drawings/BillHeroCard.generated';
import BillHeroCheckmark from './drawings/BillHeroCheckmark.generated';
import BillHeroGrayBar from './drawings/BillHeroGrayBar.generated';
import BillHeroPaid from './drawings/BillHeroPaid.generated';
import BillHeroPhone from './drawings/BillHeroPhone.generated';

interface BillHeroIllustrationProps {
  /** The biller's own logo, shown as a circle on the card. */
  billerIcon?: ReactNode;
}

export default function BillHeroIllustration({ billerIcon }: BillHeroIllustrationProps) {
  // The logo's slot is rendered even without a `billerIcon`, as an empty view.
  return (
    <View style={styles.canvas}>
      <View style={styles.phone}>
        <BillHeroPhone />
      </View>
      <View style={styles.card}>
        <BillHeroCard />
      </View>
      <View style={styles.billerIcon}>{billerIcon}</View>
      <View style={styles.grayBar}>
        <BillHeroGrayBar />
      </View>
      <View style={styles.checkmark}>
        <BillHeroCheckmark />
      </View>
      <View style={styles.paid}>
        <BillHeroPaid />
      </View>
    </View>
  );
}

/**
 * Offsets count from the canvas, not from the card, so moving the card means moving what lies on
 * it. The logo, for example, starts 122 - 113 = 9 to the right of the card's edge and 76 - 68 = 8
 * below its top.
 */
const styles = StyleSheet.create({
  canvas: { alignSelf: 'center', width: 393, height: 149 },
  phone: { position: 'absolute', left: 99, top: 30, width: 195 },
  card: { position: 'absolute', left: 113, top: 68, width: 168, height: 61 },
  billerIcon: {
    position: 'absolute',
    left: 122,
    top: 76,
    width: 40,
    height: 40,
    borderRadius: 20,
    overflow: 'hidden',
  },
  grayBar: { position: 'absolute', left: 169, top: 86, width: 73, height: 7 },
  checkmark: { position: 'absolute', left: 255.5, top: 85, width: 13, height: 13 },
  paid: { position: 'absolute', left: 171.5, top: 101, width: 24, height: 9 },
});

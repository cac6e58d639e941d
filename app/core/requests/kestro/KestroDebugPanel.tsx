import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import type { CallDefinition } from './call';
import { mobileApiProxyCalls } from './clients/mobileApiProxyClient';
import { rindaleCalls } from './clients/rindaleClient';
import { routes } from './clients/shopServiceClients';
import { storeDirectoryCalls } from './clients/storeDirectoryClient';
import { togglePick, useDebugMode } from './debugMode';

const calls: CallDefinition[] = [
  rindaleCalls,
  mobileApiProxyCalls,
  routes,
  storeDirectoryCalls,
].flatMap<CallDefinition>(table => Object.values(table));

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    backgroundColor: '#ffffff',
    borderTopWidth: 1,
  },
  list: { maxHeight: 320 },
  row: { padding: 12 },
  scenario: { paddingVertical: 10, paddingHorizontal: 28 },
  picked: { fontWeight: 'bold' },
});

const CallRow = ({ call }: { call: CallDefinition }) => {
  const picked = useDebugMode().picks.get(call);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        <Text style={picked && styles.picked}>
          {picked ? `${call.name}: ${picked.name}` : call.name}
        </Text>
      </Pressable>
      {isOpen &&
        call.scenarios.map(scenario => (
          <Pressable
            key={scenario.name}
            accessibilityRole="radio"
            aria-checked={scenario === picked}
            onPress={() => togglePick(call, scenario)}
            style={styles.scenario}
          >
            <Text style={scenario === picked && styles.picked}>{scenario.name}</Text>
          </Pressable>
        ))}
    </View>
  );
};

const KestroDebugPanel = () => {
  const [isFolded, setIsFolded] = useState(false);
  return (
    <View style={styles.panel}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={!isFolded}
        onPress={() => setIsFolded(!isFolded)}
        style={styles.row}
      >
        <Text style={styles.picked}>Kestro</Text>
      </Pressable>
      {!isFolded && (
        <ScrollView style={styles.list}>
          {calls.map(call => (
            <CallRow key={call.name} call={call} />
          ))}
        </ScrollView>
      )}
    </View>
  );
};

export default KestroDebugPanel;

import { ScrollView } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { openProject } from '../openScreens';
import type { CarbonOffsetProject } from '../types';
import { ProjectCard, ProjectLoadingCard } from './ProjectCard';

const gap = { columnGap: 12 };

/** Without projects it shows two loading cards. */
export const CarbonOffsetProjectsCarousel = ({ projects }: { projects: CarbonOffsetProject[] }) => (
  <ScrollView
    horizontal
    contentContainerStyle={[s.pa3, gap]}
    showsHorizontalScrollIndicator={false}
  >
    {projects.length > 0
      ? projects.map(project => (
          <ProjectCard
            key={project.projectId}
            item={project}
            onPress={() => openProject(project)}
          />
        ))
      : [0, 1].map(place => <ProjectLoadingCard key={place} />)}
  </ScrollView>
);

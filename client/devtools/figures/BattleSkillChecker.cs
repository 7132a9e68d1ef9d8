/*
 * Shows one spawned skeleton at a time: `Setup` opens the stage and requests the figure, and the
 * callback swaps it in and plays it.
 */
using Korvane.UI;

namespace Pellox.Development;

/// <summary>Covers the viewers with a stage, on which one figure plays.</summary>
public sealed class BattleSkillChecker : Component
{
    public Node skeletonRoot = null!;
    public TemplateSpawner templateSpawner = null!;

    SkeletonAnimationController? skeletonAnimationController;

    public void Setup(string path)
    {
        Node.SetActive(true);
        templateSpawner.Spawn<SkeletonAnimationController>(path, skeletonRoot, loaded =>
        {
            // The previous figure stays on the stage until the callback for its successor runs.
            skeletonAnimationController?.Node.Destroy();
            skeletonAnimationController = loaded;
            Play();
        });
    }

    public void Play() => skeletonAnimationController?.Play();

    public void OnClickClose() => Node.SetActive(false);
}

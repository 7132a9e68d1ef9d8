/*
 * Setup switches between a loaded skeleton and a flat avatar, and shown holds the boss last asked
 * for, against which Show checks each load that arrives later.
 */
using Korvane.UI;

namespace Korvane.Town.Live.GameEvent;

/// <summary>A Deep-Sea Guest, alive if it has a figure, and else as a picture.</summary>
public sealed class RaidBossFigure : Component
{
    public AvatarLargeMask avatarLarge = null!;
    public Node skeletonRoot = null!;

    RaidBossData? shown;
    Node? figure;

    public void Setup(RaidBossData boss)
    {
        if (boss == shown)
            return;
        shown = boss;
        figure?.Destroy();
        // A boss with no skeleton and an avatar id of 0 gets neither.
        avatarLarge.Node.SetActive(!boss.IsSkeleton && boss.RaidBossAvatarLargeId != 0);
        if (boss.IsSkeleton)
            AssetBundleSpawner.LoadAsync<Template>(
                ResourcePaths.Format(PathType.IdleSkeletonUnit, boss.RaidBossSkeletonId), template => Show(boss, template));
        else if (boss.RaidBossAvatarLargeId != 0)
            avatarLarge.Setup(boss.RaidBossAvatarLargeId);
    }

    void Show(RaidBossData boss, Template? template)
    {
        // If B is set up while A still loads, A's callback finds B in shown and adds nothing.
        if (IsDestroyed || boss != shown)
            return;
        if (template is null)
        {
            // Forgetting the boss lets the next Setup with it try the load again.
            shown = null;
            return;
        }
        var controller = template.Instantiate<SkeletonAnimationController>(skeletonRoot);
        controller.LoadMemberTopParameter();
        controller.Play(SkeletonConstants.WaitAnimationName, isLoop: true, 0);
        figure = controller.Node;
    }
}

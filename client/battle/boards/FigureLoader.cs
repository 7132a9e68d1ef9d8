using Korvane.UI;

namespace Korvane.Town.Battle;

/// <summary>Fetches a moving figure and stands it in its object. A newer request cancels an older one.</summary>
public sealed class FigureLoader : Component
{
    public PathType pathType = PathType.IdleSkeletonUnit;

    /// <summary>A load has ended, well or not.</summary>
    public readonly LayoutEvent onLoaded = new();

    int latestLoad;

    public string SkeletonId { get; private set; } = "";
    public bool IsLoading { get; private set; }

    /// <summary>None while it loads, and if it could not be had.</summary>
    public SkeletonAnimationController? Controller { get; private set; }

    public MovingFigure? Figure => Controller?.skeletonAnimation;

    /// <summary>The figure that is there or on its way is left alone.</summary>
    public void Load(string skeletonId)
    {
        if (skeletonId == SkeletonId && (IsLoading || Controller is not null))
            return;
        Clear();
        if (skeletonId == "")
            return;
        (SkeletonId, IsLoading, var load) = (skeletonId, true, latestLoad);
        AssetBundleSpawner.LoadAsync<Template>(ResourcePaths.Format(pathType, skeletonId), template =>
        {
            if (load != latestLoad || IsDestroyed)
                return;
            (Controller, IsLoading) = (template?.Instantiate<SkeletonAnimationController>(Node), false);
            onLoaded.Invoke();
        });
    }

    public void Clear()
    {
        latestLoad++;
        Controller?.Node.Destroy();
        (Controller, SkeletonId, IsLoading) = (null, "", false);
    }
}

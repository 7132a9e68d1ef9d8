namespace Korvane.Town.Battle;

/// <summary>A place on the boards. It has two figures, so that one can finish its bow while the next one is already due.</summary>
public sealed class AvatarThumbnailRoot : Component
{
    [Below, Prototype] public BattleAvatarThumbnail thumbnailTemplate = null!;

    /// <summary>Takes the plates of its figures. The row keeps it in front of all of them.</summary>
    public Node plateParent = null!;

    /// <summary>The next one waits no longer than this for the place.</summary>
    public float patienceSeconds = 1.6f;

    readonly RoutineSlot handOver = new();
    BattleAvatarThumbnail? leaving;

    public BattleAvatarThumbnail Thumbnail { get => field ??= NewThumbnail(); private set; }

    /// <summary>The figure of that very avatar, also while it is leaving.</summary>
    public BattleAvatarThumbnail? Find(Avatar avatar) =>
        Thumbnail.Avatar == avatar ? Thumbnail : leaving?.Avatar == avatar && leaving.Node.ActiveSelf ? leaving : null;

    public void Set(Avatar avatar, string overridePath, BossSkeletonUnit? largeFigure)
    {
        handOver.Stop();
        leaving?.SetActive(false);
        SetActive(true);
        Thumbnail.Setup(avatar, overridePath, largeFigure);
    }

    public void SetActive(bool isActive)
    {
        Node.SetActive(isActive);
        plateParent.SetActive(isActive);
    }

    /// <summary>The one who stands here bows out, and then the next one walks on.</summary>
    public void Change(Avatar next, string overridePath)
    {
        (leaving, Thumbnail) = (Thumbnail, leaving ?? NewThumbnail());
        Thumbnail.Setup(next, overridePath);
        Thumbnail.entrance.WaitInWings();
        handOver.Start(this, HandOver(leaving!, Time.Scaled + patienceSeconds));
    }

    IEnumerator HandOver(BattleAvatarThumbnail gone, double latest)
    {
        while (!gone.entrance.HasMadeRoom && Thumbnail.actionAnimation is { IsBusy: false, IsAwaitingBlow: false } && Time.Scaled < latest)
            yield return null;
        gone.ChangeAlive(isAnimation: true);
        if (!Thumbnail.IsGone)
            Thumbnail.entrance.WalkOn();
        while (gone.entrance.walker.ActiveSelf && gone.IsGone)
            yield return null;
        gone.SetActive(false);
    }

    BattleAvatarThumbnail NewThumbnail()
    {
        var thumbnail = thumbnailTemplate.Copy(Node);
        thumbnail.plate.SetParent(plateParent);
        return thumbnail;
    }
}

namespace Korvane.Common;

/// <summary>Brings on those whose stubs have just become enough, as soon as the screens allow it.</summary>
public sealed class OpenUnitAvatar : Component
{
    public const string ViewName = "CommonOpenUnitAvatar";

    readonly List<SubUnitAvatarData> waiting = [];
    int[] seenIds = [];

    /// <summary>The screens that must not be interrupted.</summary>
    public Holders Pausers { get; } = new();

    /// <summary>The screens over which somebody may enter, whoever else has paused.</summary>
    public Holders Hosts { get; } = new();

    public bool IsPause => Pausers.Any && !Hosts.Any;

    /// <summary>Somebody waits behind the door.</summary>
    public bool IsStandby => waiting.Count > 0;

    /// <summary>Adds the newcomers to those who wait already.</summary>
    public void StartEffect()
    {
        if (EntityRepository.GetOrNull<PlayerSubUnitFragmentEntity>() is not { } fragments
            || fragments.GetStandbyOpenSubUnitAvatars() is not [_, ..] newcomers)
            return;
        foreach (var avatar in newcomers)
            fragments.EndStandbyOpen(avatar.WearableSubUnitId);
        waiting.AddRange(newcomers.Except(waiting));
    }

    /// <summary>For the next entrance: these have just been shown at the door.</summary>
    public void SkipDoorFor(int[] subUnitIds) => seenIds = subUnitIds;

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<OpenUnitAvatarEffectStartMessage>(_ => StartEffect()).AddTo(this);
        if (EntityRepository.GetOrNull<PlayerSubUnitFragmentEntity>() is not { } fragments)
            return;
        // The game was closed before they could enter. Those for whom there is no room wait quietly, with a mark in the Who's Who.
        waiting.AddRange(fragments.PlayerSubUnitFragments.Where(info => info.IsAtDoor)
            .Select(info => info.SubUnit?.FirstAvatar).OfType<SubUnitAvatarData>()
            .OrderBy(avatar => avatar.WearableSubUnitId).Take(EntityRepository.Get<PlayerUnitEntity>().RoomCount));
    }

    protected override void OnUpdate()
    {
        if (IsStandby && !IsPause && IsCalm())
            OpenWaiting();
    }

    void OpenWaiting()
    {
        // The Who's Who may have invited one of them meanwhile.
        var fragments = EntityRepository.Get<PlayerSubUnitFragmentEntity>();
        SubUnitAvatarData[] avatars = [.. waiting.Where(avatar => fragments.GetFragmentInfo(avatar.WearableSubUnitId).IsAtDoor)
            .OrderBy(avatar => avatar.WearableSubUnitId)];
        if (avatars is [_, ..])
            ViewDirector.Current.Push(ViewName, new OpenUnitAvatarProperties { SubUnitAvatars = avatars, SeenIds = seenIds });
        waiting.Clear();
        seenIds = [];
    }

    static bool IsCalm() => ViewDirector.Current is { IsIdle: true, AreViewsLoading: false } director
        && Presenter.OnScreen is null
        && TaskQueue.Current.ExecutedTask is null
        && director.TopView?.Name is not (null or "Battle" or "CommonDialog")
        && !director.AllViews.Any(static view => view.Name == ViewName);
}

public static class OpenUnitAvatarHolds
{
    extension(Component owner)
    {
        /// <summary>Nobody new enters until the hold ends, except over a screen that allows it.</summary>
        public Hold? PauseUnitEntrance() => ComponentLocator.GetOrNull<OpenUnitAvatar>()?.Pausers.Hold(owner);

        /// <summary>For screens that show what has come in: whoever waits enters now, though screens below have paused.</summary>
        public Hold? AllowUnitEntrance() => ComponentLocator.GetOrNull<OpenUnitAvatar>()?.Hosts.Hold(owner);
    }
}

/*
 * Lights the player badge by comparing how many ids are remembered in the prefs with how many are
 * available now, for sub units and for card frames. The messages subscribed to in OnCreated()
 * trigger a recount through UpdateGlobalMenuBadge(), which publishes the result. The View methods
 * store the ids they are given, which brings the counts level, and publish again.
 */
namespace Korvane.Town.Profile;

/// <summary>Remembers which performers and card borders the player has seen in the selector, and lights the badge on the header.</summary>
public sealed class PlayerProfileBadgeHandler : Component
{
    readonly PrefsRecord<JsonUtilityList<int>> units = new(() => PlayerPrefsKeys.ProfileUnitStillBadge);
    readonly PrefsRecord<JsonUtilityList<int>> frames = new(() => PlayerPrefsKeys.ProfileFrameBadge);

    public IReadOnlyList<int> ViewedProfileUnitIds => units.Value.ToList();
    public IReadOnlyList<int> ViewedProfileFrameIds => frames.Value.ToList();

    /// <summary>
    /// Empty while there is no fragment entity, so the unit count cannot light the badge then.
    /// </summary>
    public static int[] OpenedUnitIds =>
        [.. EntityRepository.GetOrNull<PlayerSubUnitFragmentEntity>()?.EverOpenedPlayerSubUnitFragments.Select(one => one.SubUnitId) ?? []];

    /// <summary>
    /// With 4 frames remembered and 5 owned the badge is on. Without a profile entity the right
    /// side is null, and a comparison with null is false.
    /// </summary>
    public bool IsBadgeOnForProfileFrame() =>
        ViewedProfileFrameIds.Count < EntityRepository.GetOrNull<PlayerProfileEntity>()?.Frames.Count();

    public bool IsBadgeOnProfileUnitStill() => IsBadgeOnForProfileFrame() || ViewedProfileUnitIds.Count < OpenedUnitIds.Length;

    public void ViewProfileUnitStill() => Remember(units, OpenedUnitIds);

    public void ViewProfileFrame(IReadOnlyList<int> ids) => Remember(frames, ids);

    public void UpdateGlobalMenuBadge()
    {
        if (EntityRepository.GetOrNull<PlayerEntity>() is { } player)
            Broker.Default.Publish(new ShowBadgeForPlayer(player.Player.IsEvolutionReady() || IsBadgeOnProfileUnitStill()));
    }

    protected override void OnCreated()
    {
        RecountOn<UpdatePlayerEntityMessage>();
        RecountOn<UpdatePlayerProfileFrameMessage>();
        RecountOn<UnitOpenedMessage>();
        RecountOn<UnitAvatarUpgradedMessage>();
        RecountOn<OpenedMainUnitAvatarMessage>();
    }

    void RecountOn<T>() => Broker.Default.Subscribe<T>(_ => UpdateGlobalMenuBadge()).AddTo(this);

    void Remember(PrefsRecord<JsonUtilityList<int>> record, IReadOnlyList<int> ids)
    {
        var seen = record.Value.ToList();
        if (seen.Count == ids.Count)
            return;
        // Replaced, not added to: ids already stored would otherwise be counted twice.
        seen.Clear();
        seen.AddRange(ids);
        record.Save();
        UpdateGlobalMenuBadge();
    }
}

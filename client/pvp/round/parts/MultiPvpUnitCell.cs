/*
 * Brings units from three sources, a player's live unit, a history entry and a Stray's master row,
 * into one model of thumbnail, name and power. The cell below draws such a thumbnail and sets its
 * states from the arguments of Setup. What a click or a hold does is left to the screen, through
 * OnClick and OnHold.
 */
namespace Korvane.Town.MultiPvp;

/// <summary>A performer or a Stray in the Lamp Round.</summary>
public sealed record MultiPvpAvatarThumbnailModel(AvatarThumbnailModel Thumbnail, string Name, long TotalPower)
{
    /// <summary>Only for those who are on the map now.</summary>
    public long PlayerSubUnitId { get; init; }

    /// <summary>
    /// The only overload that sets PlayerSubUnitId. For Strays and history units it stays 0.
    /// </summary>
    public static MultiPvpAvatarThumbnailModel Of(MultiPvpPlayerMultiPvpSubUnit unit) =>
        Of(unit.SubUnitAvatar, unit.TalentType, unit.is_awaken, unit.is_lite_awakened, unit.total_battle_point)
            with
        { PlayerSubUnitId = unit.player_sub_unit_id };

    public static MultiPvpAvatarThumbnailModel Of(MultiPvpSiteHistoryDeckUnit unit, int npcDeckId)
    {
        // Both the deck and the npc_id have to match a master row for the unit to count as a
        // Stray. Without a match it is built from its own avatar data.
        var stray = MasterDataManager.Current.MultiPvpNpcUnit.FirstOrDefault(row => row.NpcDeckId == npcDeckId && row.NpcId == unit.npc_id);
        var model = stray is null
            ? Of(unit.SubUnitAvatar, unit.TalentType, unit.is_awaken, unit.is_lite_awakened, unit.total_battle_point)
            : Of(stray);
        // Units that did not survive the battle are greyed out. The thumbnail was created just
        // above for this model, so no other one is changed.
        model.Thumbnail.SelectInfo = new(isGrayout: !unit.is_alive);
        return model;
    }

    public static MultiPvpAvatarThumbnailModel Of(MultiPvpNpcUnitData unit)
    {
        // An id without a master row is logged, and the unit still gets a model, with an empty
        // name and UnitId 0.
        var npc = MasterDataManager.Current.MultiPvpNpc.FirstOrDefaultWithErrorLog(unit.NpcId);
        var thumbnail = new AvatarThumbnailModel
        {
            UnitId = npc?.ThumbnailId ?? 0, AvatarRarity = npc?.Rarity, WeaponType = npc?.WeaponType, ElementType = npc?.ElementType,
        };
        // Without a level correction the factor is 1. The cast drops the fraction: 1.25 times 1001
        // is 1251.25 and gives 1251.
        return new(thumbnail, npc?.Name ?? "",
            (long)((LampRound.Map.NpcLevelCorrection?.NpcTotalBattlePoint ?? 1) * unit.TotalBattlePoint));
    }

    /// <summary>
    /// False if either the element or the lamp is missing.
    /// </summary>
    public bool HasElementBonus(MultiPvpSiteData? site) => Thumbnail.ElementType is { } element && site?.IsElementBonus(element) == true;

    static MultiPvpAvatarThumbnailModel Of(SubUnitAvatarData? avatar, UnitTalentType talent, bool isAwaken, bool isLite, long power)
    {
        var thumbnail = avatar is null ? new() : new AvatarThumbnailModel(avatar);
        (thumbnail.TalentType, thumbnail.IsAwakened, thumbnail.IsLiteAwakened) = (talent, isAwaken, isLite);
        return new(thumbnail, avatar?.FullName ?? "", power);
    }
}

/// <summary>A place for one performer. Its states are empty, unknown, bonus, oiled, and whatever its screen adds.</summary>
public sealed class MultiPvpUnitCell : InfiniteGridCell
{
    public AvatarThumbnail avatarThumbnail = null!;
    public CommonHoldButton holdButton = null!;
    public Text useableCountText = null!;
    public CommonDragButton? dragButton;

    public Action? OnClick { get; set; }
    public Action? OnHold { get; set; }

    /// <param name="useableCount">Null hides it.</param>
    public void Setup(AvatarThumbnailModel? thumbnail, bool hasElementBonus = false, int? useableCount = null, bool isUnknown = false)
    {
        Node.SetState("empty", thumbnail is null);
        Node.SetState("unknown", isUnknown);
        Node.SetState("bonus", hasElementBonus && !isUnknown);
        Node.SetState("oiled", useableCount is not null);
        useableCountText.Set(useableCount);
        dragButton?.IsDrag = thumbnail is not null;
        // For an empty or unknown place the avatar keeps its last picture, so the look of such a
        // place rests on the states set above.
        if (thumbnail is not null && !isUnknown)
            avatarThumbnail.Setup(thumbnail);
    }

    /// <summary>
    /// The listeners are added once and read OnClick and OnHold at the time of the event, so a
    /// screen can replace either at any moment. With a drag button, clicks come from that instead
    /// of the hold button.
    /// </summary>
    protected override void OnCreated()
    {
        (dragButton?.OnClickEvent ?? holdButton.OnClicked).AddListener(() => OnClick?.Invoke());
        holdButton.OnHoldOnce.AddListener(() => OnHold?.Invoke());
    }
}

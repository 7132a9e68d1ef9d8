/*
 * Holds the selectable lineups in groups and tracks the selected group and model as a pair. The
 * constructor selects the first model of the first group that has any. The Change methods differ
 * only in their condition and hand it to Select, which does the searching and assigning.
 */
namespace Korvane.Town.Gacha;

/// <summary>
/// The groups of lineups that a gacha offers, and which one is selected. A selection that matches nothing changes nothing.
/// </summary>
public sealed class PickUpListModel
{
    public PickUpListModel(IEnumerable<PickUpDetail> groups)
    {
        // Groups without models are dropped, because DefaultSelectModel reads the first element
        // and would throw on them.
        PickUpDetails = [.. groups.Where(group => group.Models is [_, ..])];
        // With no groups left, both selections are null, and readers must expect that.
        SelectPickUpDetail = PickUpDetails.FirstOrDefault();
        SelectPickUpModel = SelectPickUpDetail?.DefaultSelectModel;
    }

    public PickUpDetail[] PickUpDetails { get; }
    public PickUpDetail? SelectPickUpDetail { get; private set; }
    public PickUpModel? SelectPickUpModel { get; private set; }

    /// <summary>The player has a choice.</summary>
    public bool IsChange => PickUpDetails.Length > 1;

    public bool IsPickUpItem => SelectPickUpModel is { IsEnableItem: true };

    /// <summary>Performers stand in the order of their frames, the plainest first.</summary>
    public static PickUpModel[] Ordered(PickUpModel[] models) => models is [{ AvatarModel: not null }, ..]
        ? [.. models.OrderBy(model => model.AvatarModel?.SubUnitAvatar?.Rarity ?? AvatarRarity.none)]
        : models;

    public void ChangePickupByLineupId(int lineupId)
    {
        if (!Select((_, model) => model.LineupId == lineupId))
            Log.Error($"ラインナップID:{lineupId}はピックアップには存在しません");
    }

    /// <summary>
    /// The condition ignores the model, so the group's first one is selected.
    /// </summary>
    public void ChangeDefaultPickupByLineupGroupId(int lineupGroupId)
    {
        if (!Select((group, _) => group.LineupGroupId == lineupGroupId))
            Log.Error($"ラインナップグループID:{lineupGroupId}はピックアップには存在しません");
    }

    /// <summary>
    /// A miss is silent here, while the other Change methods log an error.
    /// </summary>
    public void ChangeStepupPickupByLineupGroupId(int lineupGroupId, ItemType itemType, int itemId) =>
        Select((group, model) => group.LineupGroupId == lineupGroupId && model.ItemType == itemType && model.ItemId == itemId);

    public void ChangePickupByItemId(ItemType itemType, int itemId)
    {
        if (!Select((_, model) => model.ItemType == itemType && model.ItemId == itemId))
            Log.Error($"アイテムID:{itemId}はピックアップには存在しません");
    }

    /// <summary>
    /// Searches groups in order and the models within each, and the first match wins. Returns false
    /// with the old selection intact if nothing matches.
    /// </summary>
    bool Select(Func<PickUpDetail, PickUpModel, bool> matches)
    {
        foreach (var group in PickUpDetails)
        {
            if (Array.Find(group.Models, model => matches(group, model)) is { } found)
            {
                (SelectPickUpDetail, SelectPickUpModel) = (group, found);
                return true;
            }
        }
        return false;
    }

    public sealed record PickUpDetail(
        PickUpModel[] Models, int LineupGroupId, PickUpPublicRelationsTextInfo? PublicRelationsTextInfo = null)
    {
        /// <summary>
        /// Requires at least one model, which holds for the groups kept in PickUpDetails.
        /// </summary>
        public PickUpModel DefaultSelectModel => Models[0];
    }

    public sealed record PickUpPublicRelationsTextInfo(string TitleText, string BodyText)
    {
        public bool IsTitleTextValid => TitleText != "";
        public bool IsBodyTextValid => BodyText != "";
    }
}

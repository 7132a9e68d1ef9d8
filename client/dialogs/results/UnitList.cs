/*
 * Presents one side of a fight as a grid of units that can be sorted by column. Each public setup
 * method calls Setup, which builds defaultCellModels in deck order and shows them unsorted, and
 * then fills in the portrait that suits the kind of player. A click on a column reaches SortBy,
 * which picks the next order, and Show then replaces ViewCellModels and sets up the grid again.
 * Sorting builds new arrays, so deck order can be restored from defaultCellModels.
 */
namespace Korvane.Common.LiveResult;

public enum SortType { Default, Descending, Ascending }

/// <summary>One side of a fight. A click on a column orders it by that: most first, then least first, then as the deck has them.</summary>
public sealed class UnitList : Component
{
    public Text playerNameText = null!;
    public Text playerRankText = null!;
    public ProfileThumbnail profileThumbnail = null!;
    public AvatarThumbnail avatarThumbnail = null!;
    public InfiniteGridScroll grid = null!;

    /// <summary>In the order of <see cref="ActivityType"/>. They hold the states "descending" and "ascending".</summary>
    public List<CommonPushButton> sortButtons = [];

    UnitCell.CellModel[] defaultCellModels = [];
    ActivityType selectedActivityType;
    SortType selectedSortType;

    /// <summary>
    /// Unsorted, this is the same array as defaultCellModels, so writing to it would change the
    /// deck order too.
    /// </summary>
    public UnitCell.CellModel[] ViewCellModels { get; private set; } = [];

    public void SetupForSelfPlayer(Side side)
    {
        // Guests are marked in this list only; the other two setups leave the tag off.
        Setup(side, isEnableMemberTag: true);
        profileThumbnail.SetupMyIcon(side.Battle.GameMode);
        profileThumbnail.SetupMyIconFrame();
    }

    public void SetupForOtherPlayer(Side side, IOtherPlayerProfile profile)
    {
        Setup(side);
        profileThumbnail.SetupProfile(profile, side.Battle.GameMode);
    }

    public void SetupForNpcPlayer(Side side, Dictionary<int, string>? overrideThumbnailInfo)
    {
        Setup(side, overrideThumbnailInfo: overrideThumbnailInfo);
        Node.SetState("npc", true);
        // The first listed unit lends its face to an opponent without a profile; with no units the
        // thumbnail is left as it is.
        if (defaultCellModels is [var leader, ..])
            avatarThumbnail.Setup(leader.ThumbnailModel);
    }

    protected override void OnCreated()
    {
        // Cells look up their model by index when they are filled, so ViewCellModels must be
        // replaced before the grid is set up again.
        grid.Fill<UnitCell>(cell => cell.Setup(ViewCellModels[cell.Index]));
        // A button's position in the list is its ActivityType, so reordering the buttons changes
        // what they sort by.
        foreach (var (index, button) in sortButtons.Index())
            button.OnClickUp.AddListener(() => SortBy((ActivityType)index));
    }

    void Setup(Side side, bool isEnableMemberTag = false, Dictionary<int, string>? overrideThumbnailInfo = null)
    {
        // A null IsWin equals neither true nor false, so both states are off.
        Node.SetState("won", side.IsWin == true);
        Node.SetState("lost", side.IsWin == false);
        playerNameText.Set(side.Name);
        // A rank of 0 or less hides the text.
        playerRankText.SetOrHide(side.Rank > 0 ? side.Rank : null);
        var worldId = EntityRepository.Get<PlayerEntity>().Player.world_id;
        // Units without a battle unit for this game mode are left out, so there may be fewer cells
        // than deck entries. The activity is looked up by uuid and throws if it is missing, so the
        // deck must come from the log that Activity was built from.
        defaultCellModels = [..
            from info in side.Deck.forward_units.Concat(side.Deck.reserve_units)
            let unit = info.BattleUnitIn(side.Battle.GameMode)
            where unit is not null
            let face = new AvatarThumbnailModel
            {
                UnitId = unit.ThumbnailId,
                AvatarRarity = unit.Rarity,
                OverrideRawAssetsPath = overrideThumbnailInfo?.GetValueOrDefault(unit.ThumbnailId) ?? "",
            }
            let isGuest = isEnableMemberTag && !info.IsSameUser(PlayerEntity.PlayerId, worldId, side.Battle.IsOwnerIdIncludeWorldId())
            select new UnitCell.CellModel(face, side.Activity.Units[info.uuid], isGuest)];
        Show(ActivityType.DealDamage, SortType.Default);
    }

    /// <summary>
    /// A column other than the selected one starts at Descending, whatever order was showing
    /// before.
    /// </summary>
    void SortBy(ActivityType type) => Show(type, (type == selectedActivityType, selectedSortType) switch
    {
        (true, SortType.Descending) => SortType.Ascending,
        (true, SortType.Ascending) => SortType.Default,
        _ => SortType.Descending,
    });

    void Show(ActivityType type, SortType sort)
    {
        (selectedActivityType, selectedSortType) = (type, sort);
        // Both sorts are stable: units with equal totals, such as two with 0 recovery, keep their
        // deck order in either direction.
        ViewCellModels = sort switch
        {
            SortType.Descending => [.. defaultCellModels.OrderByDescending(model => model.Activity[type])],
            SortType.Ascending => [.. defaultCellModels.OrderBy(model => model.Activity[type])],
            _ => defaultCellModels,
        };
        grid.Setup(ViewCellModels.Length);
        grid.ScrollToTop();
        foreach (var (index, button) in sortButtons.Index())
        {
            // Both states are set on every button, which also clears the mark of the column
            // selected before.
            button.Node.SetState("descending", index == (int)type && sort == SortType.Descending);
            button.Node.SetState("ascending", index == (int)type && sort == SortType.Ascending);
        }
    }

    /// <param name="IsWin">Null if the fight was not about that.</param>
    public sealed record Side(IBattleResult Battle, UnitActivity Activity, BattleUnitDeck Deck, string? Name, int Rank, bool? IsWin);
}

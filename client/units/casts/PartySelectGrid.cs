/*
 * Lists the units of a deck's teams in a scrolling grid that can be sorted and filtered. Setup
 * turns the filled places into models, UpdateSortFilter derives displayModels from them, and the
 * cells read that array by index. A cell that is clicked or held publishes its model on the Town's
 * broker, and the grid leaves the cast as it is.
 */
namespace Korvane.Town.Member.PartySelect;

/// <summary>Everybody who could stand in a cast, sorted and filtered. It holds the state "full" when the troupe has no room left.</summary>
public sealed class PartySelectGrid : Component
{
    public SortFilterBar tools = null!;
    public InfiniteGridScroll scroll = null!;
    public Text possessionText = null!;
    public Node goEmpty = null!;

    PartySelectBatchThumbnailModel[] models = [];
    /// <summary>
    /// What is left of models after filter and sort. Cell indices refer to this array, not to
    /// models.
    /// </summary>
    PartySelectBatchThumbnailModel[] displayModels = [];
    bool isBonusFirst;

    public IReadOnlyList<PartySelectBatchThumbnailModel> DisplayModels => displayModels;

    /// <summary>It stays where it is scrolled, and nobody moves for having been placed.</summary>
    public void Setup(string recordName, BaseDeck deck, IReadOnlyList<int> linkUnitIds, PartyBonus? bonus = null, bool isBonusFirst = false)
    {
        this.isBonusFirst = isBonusFirst;
        // Ordering by id, not by place, gives the sort a starting order that stays the same when
        // somebody is placed.
        models =
        [
            .. from unit in deck.Teams.SelectMany(team => team.TeamUnits)
            where !unit.IsEmpty
            orderby unit.PlayerSubUnitId
            select new PartySelectBatchThumbnailModel(unit.PlayerUnit!, unit.DeckUnit, linkUnitIds.Contains(unit.PlayerSubUnitId), bonus),
        ];
        // The callbacks read models when they are called, so they follow a later Setup. Initialize
        // comes first because UpdateSortFilter needs the bar's Filter and Sort.
        tools.Initialize(recordName, Rearrange, filter => MemberSortFilter.ExecuteFilter(models, filter).Count(), () => models.Length);
        UpdateSortFilter();
    }

    protected override void OnCreated() =>
        scroll.Fill<PartySelectBatchThumbnail>(cell => cell.Setup(displayModels[cell.Index], tools.Sort));

    void Rearrange()
    {
        UpdateSortFilter();
        scroll.ScrollToTop();
    }

    void UpdateSortFilter()
    {
        // The array has to be replaced before scroll.Setup, since the cells index into it as they
        // are filled. A new count over the old array could show wrong units or run past its end.
        displayModels = [.. MemberSortFilter.ExecuteSortFilter(models, tools.Filter, tools.Sort, isBonusFirst)];
        goEmpty.SetActive(displayModels is []);
        scroll.Setup(displayModels.Length);
        possessionText.Format(displayModels.Length, EntityRepository.Get<PlayerEntity>().TotalUnitInventoryCount);
        Node.SetState("full", EntityRepository.Get<PlayerUnitEntity>().IsMaxUnitInventoryCount);
    }
}

/// <summary>One owned unit in the grid, with the place that it has in the cast, if any.</summary>
public sealed class PartySelectBatchThumbnailModel(IPlayerUnit playerUnit, IDeckUnit? deckUnit, bool isLinkUnit, PartyBonus? bonus)
    : IPlayerPartySelectBatchThumbnail, MemberSortFilter.IModel
{
    public IPlayerUnit PlayerUnit => playerUnit;
    public IAvatar? Avatar => playerUnit.Avatar;
    public IDeckUnit? DeckUnit => deckUnit;
    /// <summary>
    /// A unit without a place in the deck is reported as Waiting at position 0.
    /// </summary>
    public TeamInfo TeamInfo => new(deckUnit?.TeamType ?? TeamType.Waiting, deckUnit?.TeamPosition ?? 0, isLinkUnit);
    public bool IsSelected { get; set; }
    public bool IsLocked => false;
    public int FromRank => 0;
    public bool IgnoreFilter => false;
    public bool IsBonusUnit => bonus?.IsBonus(playerUnit) ?? false;
    public float BonusPercentage => bonus?.GetBonusPercentage(playerUnit) ?? 0;
}

public sealed class PartySelectBatchThumbnail : InfiniteGridCell
{
    public AvatarThumbnail avatarThumbnail = null!;
    public CommonHoldButton button = null!;
    public BonusMark? bonusMark;

    PartySelectBatchThumbnailModel model = null!;

    public void Setup(PartySelectBatchThumbnailModel model, SortData sort)
    {
        this.model = model;
        var caption = SortLabels.CaptionOf(model.PlayerUnit, sort);
        avatarThumbnail.Setup(new AvatarThumbnailModel(model.PlayerUnit) { TeamInfo = model.TeamInfo, SortValue = caption });
        bonusMark?.Setup(model.IsBonusUnit, model.BonusPercentage);
    }

    protected override void OnCreated()
    {
        // The listeners are added once and read the field when they fire, so a cell set up again
        // for another unit publishes the present one.
        button.OnClicked.AddListener(() => TownBroker.Current.Publish(new PartySelectItemSlotMessage(model)));
        button.OnHoldOnce.AddListener(() => TownBroker.Current.Publish(new PartyHeldThumbnailMessage(model)));
    }
}

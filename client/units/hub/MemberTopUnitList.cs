/*
 * Runs the sliding page of performers, with its sorting, filtering and scrolling. Open takes the
 * full set of models; each change of the tools derives the displayed set from it, and the
 * thumbnails are built from that set by index. Opening and closing play one animation forward and
 * backward, and publish a message that tells which of the two happened.
 */
using Korvane.Common;
using Korvane.Common.Filter;

namespace Korvane.Town.Member.Top;

/// <summary>The page of all performers that slides over the hub.</summary>
public sealed class MemberTopUnitList : Component
{
    public Node content = null!;

    /// <summary>Forward, the page comes in.</summary>
    public Tween animation = null!;

    public SortFilterBar tools = null!;
    public CommonAvatarThumbnailList thumbnailList = null!;
    public CommonPushButton disassembleButton = null!;
    public CommonPushButton unitInventoryUpgradeButton = null!;

    MemberTopAvatarIconModel[] defaultModels = [];
    MemberTopAvatarIconModel[] displayModels = [];
    BattleStateFilter battleStateFilter = null!;
    int focusPlayerSubUnitId;

    public bool IsOpen { get; private set; }
    public IReadOnlyList<MemberTopAvatarIconModel> DisplayModels => displayModels;

    /// <summary>A list that is open already stays where the player has scrolled it.</summary>
    public void Open(MemberTopAvatarIconModel[] models, int focusPlayerSubUnitId)
    {
        // Must be read before the next statement sets IsOpen, or every opening would look like a
        // refresh.
        var wasClosed = !IsOpen;
        (defaultModels, this.focusPlayerSubUnitId, battleStateFilter, IsOpen) = (models, focusPlayerSubUnitId, new(), true);
        content.SetActive(true);
        // The tools come before the first UpdateSortFilter, which reads their filter and sort. The
        // second function counts what a given filter would leave, without changing the displayed
        // models.
        tools.Initialize("TownMember", () => UpdateSortFilter(isResetScrollPosition: true),
            filter => DeckMemberSortFilter.ExecuteFilter(defaultModels, filter, battleStateFilter).Count(), () => defaultModels.Length);
        UpdateSortFilter(wasClosed);
        // Only a page that was closed scrolls to the focused unit. If the filter hides that unit
        // the index is -1, and the list stays at its start.
        if (wasClosed && Array.FindIndex(displayModels, model => model.PlayerSubUnitId == focusPlayerSubUnitId) is >= 0 and var index)
            thumbnailList.ScrollToViewIndex(index);
        animation.PlayForward();
        TownBroker.Current.Publish(new ActiveUnitListMessage(IsActive: true));
    }

    public void Close()
    {
        // Set before the animation runs back, as the listener for its end reads this to decide
        // whether to hide the content.
        IsOpen = false;
        animation.PlayBackward();
        TownBroker.Current.Publish(new ActiveUnitListMessage(IsActive: false));
    }

    /// <summary>Moves the tick.</summary>
    public void Focus(int playerSubUnitId)
    {
        focusPlayerSubUnitId = playerSubUnitId;
        // A closed page needs no refresh, since Open builds the list anew with the focus it is
        // given.
        if (IsOpen)
            thumbnailList.Refresh();
    }

    protected override void OnCreated()
    {
        // Hiding waits for the end of the animation, so the page can be seen sliding out. If it
        // was opened again meanwhile, IsOpen is true and the content stays.
        animation.Rewound.AddListener(() => content.SetActive(IsOpen));
        disassembleButton.OnClickUp.AddListener(() => ViewDirector.Current.Push("TownMemberCrystalizeDialog"));
        unitInventoryUpgradeButton.OnClickUp.AddListener(() => UnitPossessionUtility.PushAddUnitPossessionLimit(this));
        // Only the text with the count and the limit is renewed; the subscription ends with this
        // component.
        Broker.Default.Subscribe<UpdateMaxUnitInventoryMessage>(_ => thumbnailList.SetPossessionText(
            displayModels.Length, EntityRepository.Get<PlayerEntity>().TotalUnitInventoryCount)).AddTo(this);
    }

    void UpdateSortFilter(bool isResetScrollPosition)
    {
        displayModels = [.. DeckMemberSortFilter.ExecuteSortFilter(defaultModels, tools.Filter, tools.Sort, battleStateFilter)];
        thumbnailList.Setup(displayModels.Length, ThumbnailAt, isResetScrollPosition);
    }

    ThumbnailModel ThumbnailAt(int index)
    {
        var thumbnail = displayModels[index].ToThumbnail();
        thumbnail.SortValue = SortLabels.CaptionOf(displayModels[index].SubPlayerUnit, tools.Sort);
        // Compared whenever a thumbnail is built, so moving the tick takes only a new id and a
        // refresh.
        thumbnail.SelectInfo = new(isEnable: thumbnail.PlayerSubUnitId == focusPlayerSubUnitId);
        return thumbnail;
    }
}

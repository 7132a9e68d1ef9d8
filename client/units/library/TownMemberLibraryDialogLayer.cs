/*
 * Lists the library entries as thumbnails and opens the detail of the one clicked. OnLayerAppear
 * rebuilds models, the full set, and ShowList derives viewModels from it by filter and sort; a
 * change in the tools repeats only the second step. Cells, thumbnails and clicks all refer to
 * viewModels, so it is replaced before the list is set up again.
 */
using Korvane.Common.Filter;

namespace Korvane.Town.Member.LibraryDialog;

/// <summary>The Who's Who: every performer there is, with the stubs that the player holds of them.</summary>
public sealed class TownMemberLibraryDialogLayer : ViewLayer
{
    public CommonPushButton touchCloseButton = null!;
    public CommonAvatarThumbnailList avatarThumbnailList = null!;
    public SortFilterBar tools = null!;

    readonly BattleStateFilter battleStateFilter = new();
    MemberLibraryUnitModel[] models = [];
    MemberLibraryUnitModel[] viewModels = [];

    protected override void OnLayerAppearOnce()
    {
        touchCloseButton.OnClickUp.AddListener(() => CloseView());
        this.WhileOnTop<AvatarThumbnailClickMessage>(Broker.Default, message => OpenDetail(message.SubUnitId));
        this.WhileShown<UpdateLibraryBadge>(Broker.Default, _ => avatarThumbnailList.Refresh());
        // The index is a place in the filtered and sorted list, so it would point to another
        // performer in models.
        avatarThumbnailList.OnCustomizeCellUpdated += (index, cell) => ((MemberLibraryUnitCell)cell).Setup(viewModels[index]);
        // The counter works on the filter handed to it, not on tools.Filter, and leaves viewModels
        // alone. A new choice scrolls back to the start, unlike a return to this view.
        tools.Initialize("TownMemberLibraryUnitSortDialog", () => ShowList(isResetScrollPosition: true),
            filter => LibrarySortFilter.ExecuteFilter(models, filter, battleStateFilter).Count(), () => models.Length);
    }

    // Somebody may have been invited meanwhile, and a badge seen.
    protected override void OnLayerAppear()
    {
        // A model keeps the stub and owned counts from when it was made, so new counts need new
        // models.
        models = MemberLibraryUnitModel.All();
        ShowList(isResetScrollPosition: false);
    }

    void ShowList(bool isResetScrollPosition)
    {
        // The spread runs the queries once and fixes their order, so that indexes stay valid until
        // the next call.
        viewModels = [.. LibrarySortFilter.ExecuteSort(LibrarySortFilter.ExecuteFilter(models, tools.Filter, battleStateFilter),
            tools.Sort)];
        avatarThumbnailList.Setup(viewModels.Length, index => viewModels[index].ToThumbnail(), models.Length, isResetScrollPosition);
        // Both numbers follow the filter: with 12 entries shown and 5 of them owned, they are 5
        // and 12.
        avatarThumbnailList.SetPossessionText(viewModels.Count(model => model.HasUnit), viewModels.Length);
    }

    void OpenDetail(int subUnitId)
    {
        // The click carries a sub unit id, while the detail takes avatar ids. A click on an entry
        // that is not in the shown list is ignored.
        if (Array.Find(viewModels, model => model.AvatarData.WearableSubUnitId == subUnitId) is not { } entry)
            return;
        ViewDirector.Push("TownMemberSubUnitDetail", new TownMemberSubUnitDetailProperties
        {
            SubUnitAvatarId = entry.AvatarData.Id, SubUnitAvatarIds = [.. viewModels.Select(model => model.AvatarData.Id)],
        });
    }
}

/// <summary>It holds the state "enough" when the stubs would do for an invitation.</summary>
public sealed class MemberLibraryUnitCell : CustomizeAvatarThumbnailCellBase
{
    public Node overlay = null!;
    public Text fragmentNumText = null!;

    public void Setup(MemberLibraryUnitModel model)
    {
        overlay.SetActive(!model.HasUnit);
        fragmentNumText.Format(model.HasFragmentNum, model.RequiredFragmentNum);
        // Ownership plays no part here, so a performer the player already has can hold this state
        // too.
        Node.SetState("enough", model.HasFragmentNum >= model.RequiredFragmentNum);
    }
}

/*
 * Lets the player pick units up to a limit and passes their ids to the confirmation dialog.
 * defaultModels holds all units with their selection, and displayModels is its filtered and sorted
 * view, so a pick outlasts a change of filter. UpdateSortFilter rebuilds the view, InitializeModel
 * both arrays. When units are removed, the message only sets a flag, and the rebuild waits until
 * the layer resumes.
 */
namespace Korvane.Town.Member.Crystalize;

/// <summary>Picks the performers to send off.</summary>
public sealed class TownMemberCrystalizeDialogLayer : ViewLayer
{
    public CommonPushButton closeButton = null!;
    public CommonPushButton disassembleButton = null!;
    public Text selectedCountText = null!;
    public SortFilterBar tools = null!;
    public CommonAvatarThumbnailList thumbnailList = null!;

    CrystalizeModel[] defaultModels = [];
    CrystalizeModel[] displayModels = [];
    int selectedCount;
    bool hasAnybodyLeft;

    public IReadOnlyList<CrystalizeModel> DisplayModels => displayModels;

    static int MaxCount => CommonSettingType.max_unit_disassemble.ToValue();

    protected override void OnLayerAppearOnce()
    {
        closeButton.OnClickUp.AddListener(() => CloseView());
        disassembleButton.OnClickUp.AddListener(OnClickCrystalize);
        // The index counts in displayModels, as it does for the thumbnails.
        thumbnailList.OnCustomizeCellUpdated += (index, cell) => ((CrystalizeCell)cell).Setup(displayModels[index]);
        this.WhileOnTop<AvatarThumbnailClickMessage>(Broker.Default, message => OnClickCell(message.PlayerSubUnitId));
        Broker.Default.Subscribe<RemoveUnitsMessage>(_ => hasAnybodyLeft = true).AddTo(this);
        tools.Initialize(View!.Name, UpdateSortFilter,
            filter => MemberSortFilter.ExecuteFilter(defaultModels, filter).Count(), () => defaultModels.Length);
        tools.CountShown = () => displayModels.Length;
        InitializeModel();
    }

    protected override void OnLayerResume()
    {
        if (hasAnybodyLeft)
            InitializeModel();
    }

    void InitializeModel()
    {
        hasAnybodyLeft = false;
        // New models start unselected, so a rebuild also clears the selection.
        defaultModels = [.. EntityRepository.Get<PlayerUnitEntity>().SubUnits.Select(unit => new CrystalizeModel(unit))];
        // Comes before the list is set up, as ToThumbnail needs selectedCount to know whether the
        // limit is reached.
        CountSelected();
        UpdateSortFilter();
    }

    void UpdateSortFilter()
    {
        displayModels = [.. MemberSortFilter.ExecuteSortFilter(defaultModels, tools.Filter, tools.Sort)];
        thumbnailList.Setup(displayModels.Length, index => displayModels[index].ToThumbnail(tools.Sort, isFull: selectedCount >= MaxCount));
    }

    void OnClickCell(int playerSubUnitId)
    {
        if (Array.Find(defaultModels, model => model.Unit.id == playerSubUnitId) is not { } picked)
            return;
        picked.IsSelect = !picked.IsSelect;
        CountSelected();
        // One pick can change other portraits too: at the limit the unselected ones turn grey, and
        // below it the selectable ones come back.
        thumbnailList.Refresh();
    }

    void CountSelected()
    {
        selectedCount = defaultModels.Count(model => model.IsSelect);
        selectedCountText.Format(selectedCount, MaxCount);
        disassembleButton.SetColor(selectedCount > 0);
    }

    void OnClickCrystalize()
    {
        // Read from the full set, not from the list in view.
        int[] ids = [.. defaultModels.Where(model => model.IsSelect).Select(model => model.Unit.id)];
        if (ids is [])
            this.ShowLocalizedToast("TownMemberCrystalizeDialogLayer-02");
        else
            ViewDirector.Push("TownMemberCrystalizeConfirmDialog", new MemberCrystalizeConfirmProperties { PlayerSubUnitIds = ids });
    }
}

/*
 * Lets the player pair an icon with a border, with one grid and one sort bar serving both tabs.
 * The pair being tried is iconId and frameId, which the preview and the cells both read. Opening
 * the dialog or changing its tab leads to ShowTab, which sets up the bar again and fills the grid;
 * a chosen cell comes back through OnSelect. On the answer, Keep writes the pair to the edits, and
 * sends them itself if no edits were passed in.
 */
namespace Korvane.Town.Profile;

/// <summary>Chooses the player's icon and its border. Opened without the card, as by an errand, it sends the choice itself.</summary>
public sealed class TownSelectProfileThumbnailLayer : ViewLayer<BaseChangeProfileProperties>
{
    const int FrameTab = 1;

    public CommonUniqueDialog dialog = null!;
    public SortFilterBar tools = null!;
    public Text possessionText = null!;
    public InfiniteGridScroll gridScroll = null!;
    public ProfileThumbnail preview = null!;
    public Text iconNameText = null!;
    public Text frameNameText = null!;
    public Text frameDescriptionText = null!;

    ChangeDifferenceProfile edits = null!;
    ProfileIconData[] possessedIcons = [];
    ProfileIconData[] icons = [];
    ProfileThumbnailFrameModel[] frames = [];
    int iconId;
    int frameId;

    bool IsFrameTab => dialog.ViewTabIndex == FrameTab;
    /// <summary>
    /// Looked up among all owned icons, so a filter that hides the chosen icon does not lose it.
    /// </summary>
    ProfileIconData? SelectedIcon => possessedIcons.FirstOrDefault(iconId);
    ProfileThumbnailFrameModel? SelectedFrame => frames.FirstOrDefault(frame => frame.Id == frameId);
    /// <summary>
    /// 0 if no icon is found or the icon has no character. Borders are sorted and tested for use
    /// against this id.
    /// </summary>
    int CharacterId => SelectedIcon?.CharacterData?.Id ?? 0;

    protected override void OnLayerAppearOnce()
    {
        var owned = EntityRepository.Get<PlayerProfileEntity>();
        // With a card open these are its own edits, shared with it. Otherwise a fresh set is made
        // from the player's present data, and Keep has to send it.
        edits = Properties.ChangeDifferenceProfile ?? new(EntityRepository.Get<PlayerEntity>().Player);
        (iconId, frameId, possessedIcons) = (edits.ThumbnailId, edits.ThumbnailFrameId, [.. owned.GetPossessedIcons()]);
        frames = [..
            from own in owned.IconFrames
            let row = MasterDataManager.Current.ProfileIconFrame.FirstOrDefaultWithErrorLog(own.profile_icon_frame_id)
            where row is not null
            select new ProfileThumbnailFrameModel(row, own.InsertedAt)];

        gridScroll.Fill<ProfileThumbnailCell>(Fill);
        Broker.Default.Subscribe<UpdateSelectToggleCell>(OnSelect).AddTo(this);
        // ShowTab is called from nowhere else, so this listener must be in place before the dialog
        // opens, or the grid would have no first fill.
        dialog.OnTabChanged.AddListener((_, isOpen) =>
        {
            if (isOpen)
                ShowTab();
        });
        dialog.OnAnswer(ButtonType.Normal1, () => this.ConfirmBorder(SelectedFrame, frames, CharacterId, Keep));
        ShowChoice();
        this.OpenUntilClosed(dialog);
    }

    IEnumerable<ProfileIconData> Passing(FilterData filter) =>
        possessedIcons.OfWeapons(filter, icon => MasterDataManager.Current.SubUnit.FirstOrDefault(icon.SubUnitId));

    void ShowTab()
    {
        tools.sortLabels[1] = IsFrameTab ? "library.by_number" : "alphabetical";
        // The tab index is added to the name, so each tab has its own stored choice: a sortView of
        // "X" gives "X0" and "X1".
        tools.Initialize($"{tools.sortView}{dialog.ViewTabIndex}", Arrange, filter => Passing(filter).Count(), () => possessedIcons.Length);
        // Only icons are filtered; Arrange does not read the filter on the border tab.
        tools.filterButton.Node.SetActive(!IsFrameTab);
        Arrange();
        gridScroll.ScrollToTop();
    }

    void Arrange()
    {
        if (IsFrameTab)
        {
            // The sorted borders replace the field itself, since no filter drops any. Icons need
            // two arrays, because the filtered one must not replace the owned one.
            frames = ProfileSortFilter.ExecuteFrameSort(frames, tools.Sort, CharacterId).LedBy(SelectedFrame);
            possessionText.Value = LocalizationText.Format("card.borders.count", frames.Length);
        }
        else
        {
            icons = ProfileSortFilter.ExecuteThumbnailSort(Passing(tools.Filter), tools.Sort).LedBy(SelectedIcon);
            possessionText.Value = LocalizationText.Format("card.icons.count", icons.Length);
        }
        gridScroll.Setup(IsFrameTab ? frames.Length : icons.Length);
    }

    /// <summary>
    /// Each cell carries a full pair: on the border tab the chosen icon with the cell's border, on
    /// the other the cell's icon with the chosen border. An index past the end of the list leaves
    /// the cell as it is.
    /// </summary>
    void Fill(ProfileThumbnailCell cell)
    {
        if (IsFrameTab && frames.ElementAtOrDefault(cell.Index) is { } frame)
            cell.Setup(iconId, frame.Id, isOn: frame.Id == frameId, frame.IsSettable(CharacterId));
        else if (!IsFrameTab && icons.ElementAtOrDefault(cell.Index) is { } icon)
            cell.Setup(icon.Id, frameId, isOn: icon.Id == iconId, isSettable: true);
    }

    void OnSelect(UpdateSelectToggleCell message)
    {
        // The message comes over the app's broker, so toggles of another type are ignored. Both
        // ids can be taken at once because the cell holds the full pair: with icon 12 and border
        // 3, choosing border 7 brings (12, 7).
        if (message.SelectCell is not ProfileThumbnailCell cell)
            return;
        (iconId, frameId) = (cell.IconId, cell.FrameId);
        ShowChoice();
    }

    void ShowChoice()
    {
        preview.SetupIconById(iconId);
        preview.SetupIconFrameById(frameId);
        iconNameText.SetPerformerHeading(SelectedIcon?.Name);
        frameNameText.Value = SelectedFrame?.ProfileIconFrame.Name ?? "";
        frameDescriptionText.Value = SelectedFrame?.ProfileIconFrame.Description ?? "";
    }

    void Keep(int? chosenFrameId)
    {
        (edits.ThumbnailId, edits.ThumbnailFrameId) = (iconId, chosenFrameId ?? frameId);
        // If nothing differs there is nothing to send, and the dialog simply closes. After a
        // request it closes only in the reply's callback.
        if (Properties.ChangeDifferenceProfile is null && edits.Differences() is [_, ..] differences)
            this.Send(new PlayerProfileUpdateRequest { update_params = differences }, _ => dialog.Close());
        else
            dialog.Close();
    }
}

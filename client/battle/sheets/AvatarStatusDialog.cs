/*
 * Open hands the unit to the header and to the pages, then opens the dialog; a page draws itself
 * only when its tab opens. Messages keep the meters current while the sheet is showing. The filter
 * dialog lies on top: it reports by message when it opens and closes, and this sheet steps aside
 * and returns accordingly.
 */
namespace Korvane.Town.Battle;

/// <summary>One unit in mid-battle: its numbers, the states that it is under, and its songs.</summary>
public sealed class AvatarStatusDialog : AvatarDialogBase
{
    public CommonUnitProfile unitProfile = null!;
    public FigureLoader figure = null!;
    public Text totalBattlePointText = null!;
    public Meter hpMeter = null!;
    public Meter spMeter = null!;

    /// <summary>In the order of the tabs.</summary>
    [Below] public List<AvatarStatusContentBase> contents = [];

    public AvatarStatusFilterDialog filterDialog = null!;

    Avatar? avatar;

    public void Open(Avatar shown, IReadOnlyDictionary<int, string>? overrideThumbnailInfo)
    {
        avatar = shown;
        Show();
        unitProfile.Setup(shown, shown.OverridePathIn(overrideThumbnailInfo));
        figure.Load(shown.FigureId);
        // A total of zero, below zero or null becomes null here, so no number is written.
        totalBattlePointText.SetOrHide(shown.UserInfo.total_battle_point is > 0 and var presence ? presence : null);
        ShowVitals(shown);
        // Must precede dialog.Open, because a tab change refreshes a page, and a page reads its
        // unit.
        contents.ForEach(content => content.Setup(shown));
        dialog.Open();
    }

    public override void Close()
    {
        // The filter goes first, so that its closing message brings this dialog back before it
        // closes itself.
        filterDialog.Close();
        base.Close();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        dialog.OnTabChanged.AddListener((index, isOpen) =>
        {
            if (isOpen)
                contents[index].Refresh();
        });
        this.WhileShowing<UpdateAvatarThumbnail>(message =>
        {
            if (message.Avatar == avatar)
                ShowVitals(avatar);
        });
        this.WhileShowing<ActiveSortFilterDialog>(message =>
        {
            // Concealed while the filter is open. On its closing, the visible page is drawn again
            // and takes up a newly saved filter.
            dialog.Node.IsConcealed = dialog.IsDisableBgButton = message.IsActive;
            if (!message.IsActive)
                contents[dialog.ViewTabIndex].Refresh();
        });
    }

    protected override void OnBackKey()
    {
        // One press closes only the topmost layer; the next one closes the sheet.
        if (filterDialog.IsOpen)
            filterDialog.Close();
        else
            base.OnBackKey();
    }

    void ShowVitals(Avatar shown)
    {
        hpMeter.Setup(shown.CurrentHp, shown.UserInfo.max_hp);
        spMeter.Setup(shown.CurrentSp, shown.UserInfo.max_sp);
    }
}

/*
 * Edits the saved filter through filterList and shows how many statuses the choice would leave.
 * The pending choice arrives as filter messages and is held in filterData for counting. Close
 * announces the end by message, upon which AvatarStatusDialog shows itself again and refreshes its
 * page.
 */
namespace Korvane.Town.Battle;

/// <summary>Chooses which of a unit's states are listed, and counts along. However it is closed, only Apply keeps the choice.</summary>
public sealed class AvatarStatusFilterDialog : Component
{
    public CommonUniqueDialog dialog = null!;
    public CommonFilterList filterList = null!;
    public Text possessionText = null!;

    Avatar avatar = null!;
    FilterData? filterData;

    public bool IsOpen { get; private set; }

    public void Open(Avatar shown)
    {
        (avatar, filterData, IsOpen) = (shown, AvatarStatusSortFilter.SavedFilter, true);
        Node.SetActive(true);
        dialog.Open();
        filterList.Initialize(AvatarStatusSortFilter.ViewName);
        SetPossessionText();
        Broker.Default.Publish(new ActiveSortFilterDialog(true));
    }

    public void Close()
    {
        // A second call does nothing, so AvatarStatusDialog may call this whether or not the
        // filter is open, and the closing message goes out once per opening.
        if (!IsOpen)
            return;
        IsOpen = false;
        filterData?.Infos.ForEach(static info => info.CancelWork());
        dialog.Close();
        Broker.Default.Publish(new ActiveSortFilterDialog(false));
    }

    protected override void OnCreated()
    {
        dialog.IsClickBackButtonAutoClose = false;
        dialog.OnClosed.AddListener(() => Node.SetActive(false));
        dialog.OnClickButton.AddListener(OnClickButton);
        TownBroker.Current.Subscribe<CommonFilterUpdateFilterMessage>(message =>
        {
            // Messages about another view's filter, or arriving after closing, must not replace
            // the choice counted here.
            if (!IsOpen || message.FilterData.ViewName != AvatarStatusSortFilter.ViewName)
                return;
            filterData = message.FilterData;
            SetPossessionText();
        }).AddTo(this);
        this.WhileShowing<UpdateAvatarThumbnail>(message =>
        {
            if (message.Avatar == avatar && message.Type == UpdateAvatarThumbnail.UpdateType.Status)
                SetPossessionText();
        });
    }

    void OnClickButton(ButtonType type)
    {
        if (type == ButtonType.Normal1)
        {
            // Clearing leaves the dialog open for a new choice.
            filterList.AllCategoryClear();
            return;
        }
        // Saving has to come before Close, which cancels pending work and makes the page read the
        // saved filter. Other buttons close without saving.
        if (type == ButtonType.Normal2)
            filterList.SaveFilterData();
        Close();
    }

    /// <summary>
    /// The first number is under the pending filter, the second without one, as in 3 of 8. The
    /// second includes bonuses, which a filter drops.
    /// </summary>
    void SetPossessionText() => possessionText.Format(
        AvatarStatusSortFilter.GetStatusList(filterData, avatar).Count, AvatarStatusSortFilter.GetStatusList(null, avatar).Count);
}

/*
 * Manages the tab of card borders: Initialize loads them, and Refresh takes the chosen performer
 * each time the tab comes to the front. A click goes to Choose, which selects the border, refuses
 * it, or publishes a request to buy it. After the purchase Activate marks the border as paid and
 * tries it on. Models and SelectModel are what the cells draw from, so Initialize must come first.
 */
namespace Korvane.Town.Profile;

public readonly record struct PurchaseConfirmProfileFrameMessage(ProfileFrameModel Model);

/// <summary>The card borders that the player owns, each drawn around the chosen performer.</summary>
public sealed class ProfileFrameTab : Component
{
    public const string SortViewName = "TownSelectProfileStillSortDialogFrameTab";

    public SortFilterBar tools = null!;
    public Text possessionText = null!;
    public InfiniteGridScroll scroll = null!;
    public Node goBadge = null!;

    /// <summary>
    /// Null until Refresh, and then treated as character 0.
    /// </summary>
    SubUnitData? unit;

    public ProfileFrameModel[] Models { get; private set; } = [];
    /// <summary>
    /// Null if no owned border has the id given to Initialize.
    /// </summary>
    public ProfileFrameModel? SelectModel { get; private set; }

    static PlayerProfileBadgeHandler Badges => ComponentLocator.Get<PlayerProfileBadgeHandler>();

    public void Initialize(int frameId)
    {
        // IsBadgeOn is fixed at this point, so the cells keep their badges even after Refresh
        // reports the borders as viewed.
        Models = [.. EntityRepository.Get<PlayerProfileEntity>().Frames.Select(own => new ProfileFrameModel(
            own.ProfileFrame!, own.InsertedAt, own.IsActivated, IsBadgeOn: !Badges.ViewedProfileFrameIds.Contains(own.profile_frame_id)))];
        SelectModel = Models.FirstOrDefault(model => model.Id == frameId);
        goBadge.SetActive(Badges.IsBadgeOnForProfileFrame());
        scroll.Fill<ProfileFrameCell>(cell => cell.Setup(Models[cell.Index], unit, isOn: Models[cell.Index] == SelectModel, Choose));
        tools.Initialize(SortViewName, UpdateSort);
    }

    /// <summary>The tab has come to the front.</summary>
    public void Refresh(SubUnitData? chosenUnit)
    {
        unit = chosenUnit;
        Badges.ViewProfileFrame([.. Models.Select(model => model.Id)]);
        goBadge.SetActive(false);
        UpdateSort();
    }

    /// <summary>The border has been paid for, and is tried on at once.</summary>
    public void Activate(int frameId)
    {
        // The id must be among Models, since a missing one gives -1 and the indexing below throws.
        var index = Array.FindIndex(Models, model => model.Id == frameId);
        Choose(Models[index] = Models[index] with { IsActivated = true });
        UpdateSort();
    }

    void UpdateSort()
    {
        // The selected border is moved to the front after sorting, whatever the order says.
        Models = ProfileSortFilter.ExecuteFrameSort(Models, tools.Sort, unit?.CharacterId ?? 0).LedBy(SelectModel);
        // Unpaid borders count in the total but not in the first number.
        possessionText.Format(Models.Count(model => model.IsActivated), Models.Length);
        scroll.Setup(Models.Length);
    }

    void Choose(ProfileFrameModel model)
    {
        // Payment is checked before fit, so an unpaid border asks for its purchase even if it
        // belongs to another character.
        if (!model.IsActivated)
            TownBroker.Current.Publish(new PurchaseConfirmProfileFrameMessage(model));
        else if (!model.IsSettable(unit?.CharacterId ?? 0))
            this.ShowLocalizedToast("card.border.bound");
        else
            SelectModel = model;
        // Runs in all three cases, so the cells are drawn again from SelectModel.
        scroll.Refresh();
    }
}

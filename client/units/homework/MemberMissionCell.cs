/*
 * Shows one homework mission in a grid cell: its title, its progress or its button, and its
 * rewards. A press only publishes the mission's id; the dialog that listens sends the request and
 * sets the cells up again.
 */
namespace Korvane.Town.Member;

public sealed record MemberMissionModel(SubUnitMissionData Mission, SubUnitMissionState State, bool IsSubUnitOpen);

public readonly record struct MemberMissionAchievedMessage(int MissionId);

public sealed class MemberMissionCell : InfiniteGridCell
{
    public Text titleText = null!;
    public Text statusUpText = null!;
    public Node progressLabel = null!;
    public CommonPushButton receiveButton = null!;
    public CommonBadge badge = null!;
    [Below, Prototype] public CommonItemTypeThumbnail thumbnailTemplate = null!;

    /// <summary>With the name of a state it makes the key of the button's label.</summary>
    public string stateLocalization = "homework.";

    /// <summary>
    /// Read at the press, not when the listener is added, so a cell that is set up again reports
    /// its latest mission.
    /// </summary>
    int missionId;

    ComponentPool Thumbnails => field ??= new(thumbnailTemplate);

    public void Setup(MemberMissionModel model)
    {
        var (mission, state) = (model.Mission, model.State);
        (missionId, titleText.Value) = (mission.Id, mission.Title);
        // While a mission is in progress the button is hidden, and this label takes its place only
        // for a player who owns the unit.
        progressLabel.SetActive(state == SubUnitMissionState.InProgress && model.IsSubUnitOpen);
        receiveButton.Node.SetActive(state != SubUnitMissionState.InProgress);
        // A received mission keeps its button on show, but it cannot be pressed.
        receiveButton.IsInteractable = state == SubUnitMissionState.Achieved;
        // The state's name ends the key, as in "homework.Achieved", so renaming a state also
        // changes the key that is looked up.
        receiveButton.LabelText = LocalizationText.Get($"{stateLocalization}{state}");
        badge.SetActive(SubUnitMissionData.IsBadge(state));
        statusUpText.SetOrHide(mission.ParameterRewards.FirstOrDefault()?.PassiveSkill?.Text);
        // Thumbnails of the previous mission go back first, or they would stay beside the new
        // ones.
        Thumbnails.ReturnAll();
        foreach (var reward in mission.ItemRewards)
            Thumbnails.Get<CommonItemTypeThumbnail>().Setup(reward.ItemType, reward.ItemId, reward.ItemQuantity);
    }

    protected override void OnCreated() =>
        receiveButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new MemberMissionAchievedMessage(missionId)));
}

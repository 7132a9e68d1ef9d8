/*
 * Lists the missions of one kind of unit under that unit's profile, and collects their rewards.
 * Setup rebuilds the whole view from the repositories and the game data: when the layer appears,
 * when units are updated and after a reward is received. The cells hold no link to this layer;
 * they publish a message, which leads to the request here.
 */
using Korvane.Common;

namespace Korvane.Town.Member;

public sealed class TownMemberMissionDialogProperties : Properties
{
    /// <summary>The kind of unit, which the player need not own.</summary>
    public int UnitId { get => Get<int>("KeyUnitId"); set => Set("KeyUnitId", value); }
}

/// <summary>A performer's Homework: what can be collected first, then what is under way, then what is done.</summary>
public sealed class TownMemberMissionDialogLayer : ViewLayer<TownMemberMissionDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public CommonMemberProfile profile = null!;
    public Text totalBattlePointText = null!;
    public InfiniteGridScroll gridScroll = null!;
    public string updatedTitleLocalization = "received.title";
    public string updatedBodyLocalization = "homework.received";
    public string notJoinedKey = "homework.stranger";

    /// <summary>
    /// Cells read this array by index, so it and the count given to the grid must change together.
    /// </summary>
    MemberMissionModel[] models = [];

    protected override void OnLayerAppearOnce()
    {
        this.PauseUnitEntrance();
        this.WhileShown<UpdatedUnitMessage>(Broker.Default, _ => Setup());
        this.WhileOnTop<MemberMissionAchievedMessage>(TownBroker.Current, message => OnMissionReceive(message.MissionId));
        gridScroll.Fill<MemberMissionCell>(cell => cell.Setup(models[cell.Index]));
        this.OpenUntilClosed(dialog);
    }

    protected override void OnLayerAppear() => Setup();

    void Setup()
    {
        // Any of several copies can do the homework, so the furthest is shown.
        var unit = EntityRepository.Get<PlayerUnitEntity>().SubUnits
            .Where(owned => owned.character.unit_id == Properties.UnitId).MaxBy(owned => owned.character.total_battle_point);
        // With no owned copy, the profile falls back to the first avatar in the game data, and a
        // text stands in for the battle points.
        if (unit is not null)
        {
            profile.Setup(unit);
            totalBattlePointText.Set(unit.character.total_battle_point);
        }
        else if (MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(Properties.UnitId)?.FirstAvatar is { } avatar)
        {
            profile.Setup(avatar, EntityRepository.Get<PlayerEntity>().Player.rank);
            totalBattlePointText.Value = LocalizationText.Get(notJoinedKey);
        }

        // False sorts before true, so received missions go last whatever the number of their
        // state. The others follow the numbers of their states, then their own order within one
        // state.
        models =
        [
            .. from row in MasterDataManager.Current.SubUnitMission
            where row.UnitId == Properties.UnitId && ServerDateTime.IsValidStartAt(row.StartAt)
            let state = row.GetState()
            orderby state == SubUnitMissionState.Received, state, row.Order
            select new MemberMissionModel(row, state, IsSubUnitOpen: unit is not null),
        ];
        // Comes after the array is replaced, because filling the cells looks up models by index.
        gridScroll.Setup(models.Length);
    }

    void OnMissionReceive(int missionId) => this.Send(new SubUnitMissionReceiveRequest { sub_unit_mission_id = missionId }, response =>
    {
        // The local record is marked before Setup, which reads each mission's state anew and so
        // moves this one to the end.
        EntityRepository.Get<PlayerSubUnitMissionEntity>().UpdateReceivedMission(missionId);
        Setup();
        // The list is already up to date here, and the item dialogs start only if the response
        // changed any items.
        if (ItemDialogUtility.IsUpdated(response.updated_items))
            ItemDialogUtility.StartGetFlow(response.updated_items, updatedTitleLocalization, updatedBodyLocalization,
                response.converted_items);
    });
}

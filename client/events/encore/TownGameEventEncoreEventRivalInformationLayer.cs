/*
 * Shows the enemy deck of a floor, joining two parts of one response: the units with their
 * equipment, and their current HP and SP. `InitializeOnce` fills the thumbnails by position and
 * selects the first one that has a unit. `Select` then keeps `shown`, the status panel and the
 * portrait in step, and the detail handlers work on `shown`. Thumbnails and `Rivals` share their
 * index, so neither may be reordered alone.
 */
using Korvane.Common.Equipment;
using Korvane.Town.Member;

namespace Korvane.Town.Live.GameEvent;

/// <summary>The troupe that plays on a floor, with the HP and SP that earlier fights have left it.</summary>
public sealed class TownGameEventEncoreEventRivalInformationLayer : ViewLayer<EncoreEventRivalInformationProperties>
{
    public Text questNameText = null!;
    public Text totalDeckPowerText = null!;
    public EncoreEventDifficultyTag difficultyTag = null!;
    [Below] public List<EncoreEventMemberSelectThumbnail> unitThumbnails = [];
    public MemberStatusInformation statusInformation = null!;
    public AvatarLargeMask portrait = null!;
    public CommonPushButton rewardButton = null!;
    public CommonPushButton closeButton = null!;

    /// <summary>
    /// Null until `Select` accepts a thumbnail. The detail handlers rely on it being set, and the
    /// status panel they belong to is hidden while it is null.
    /// </summary>
    UnitSubUnitAndEquipments? shown;

    UnitSubUnitAndEquipments[] Rivals => Properties.Response.enemy_deck_info.sub_units;

    protected override void InitializeOnce()
    {
        var night = EntityRepository.Get<GameEventEntity>().EncoreEvent!;
        var town = TownBroker.Current;
        this.WhileOnTop<EncoreEventMemberSelectThumbnailMessage>(town, message => Select(unitThumbnails.IndexOf(message.Thumbnail)));
        this.WhileOnTop<EncoreEventMemberHeldThumbnailMessage>(town, message => message.Thumbnail.Unit?.PushDetail());
        this.WhileOnTop<MemberStatusDetailMessage>(town, _ =>
            ViewDirector.Push("TownMemberStatusDetail", new TownMemberStatusDetailProperties { OtherPlayerSubUnit = shown!.unit }));
        this.WhileOnTop<MemberSkillDetailMessage>(town, _ =>
            ViewDirector.Push("TownMemberSkillDialog", new MemberSkillProperties { Unit = shown!.unit }));
        this.WhileOnTop<EquipmentSelectedMessage>(Broker.Default, message => OpenProp(message.Model));
        rewardButton.OnClickUp.AddListener(night.ShowRewardDialog);
        closeButton.OnClickUp.AddListener(() => CloseView());

        questNameText.Value = MasterDataManager.Current.RaidEncoreEventQuest.FirstOrDefaultWithErrorLog(Properties.EncoreEventQuestId)?.Name
            ?? "";
        difficultyTag.Setup(night.SelectedDifficulty);
        // Each value is widened to long before adding, so that the sum of a strong deck cannot
        // overflow an int.
        totalDeckPowerText.Set(Rivals.Sum(rival => (long)rival.unit.character.total_battle_point));
        foreach (var (index, thumbnail) in unitThumbnails.Index())
            thumbnail.Setup(WithState(Rivals.ElementAtOrDefault(index)?.unit), isSelected: false);
        // If no thumbnail has a unit the index is -1, for which `Select` returns without changing
        // anything.
        Select(unitThumbnails.FindIndex(thumbnail => thumbnail.Unit is not null));
        statusInformation.Node.SetActive(shown is not null);
    }

    /// <summary>
    /// Joins by unit id: the current HP and SP come from the reported state, the maximums from the
    /// unit's battle parameters. An empty position or a unit without a state gives null, and its
    /// thumbnail cannot be selected.
    /// </summary>
    GameEventEncoreEventUnit? WithState(UnitPlayerSubUnit? unit) =>
        unit is not null && Properties.Response.enemy_states.FirstWith(state => state.unit_id, unit.character.unit_id) is { } state
            ? new()
            {
                unit_id = state.unit_id,
                avatar_id = unit.character.avatar_id,
                hp = state.hp,
                sp = state.sp,
                max_hp = unit.battle_parameter.max_hp,
                max_sp = unit.battle_parameter.max_sp,
            }
            : null;

    void Select(int index)
    {
        if (unitThumbnails.ElementAtOrDefault(index) is not { Unit: not null } chosen)
            return;
        // All thumbnails are set up again with their own unit, which clears the previous selection
        // mark while setting the new one.
        unitThumbnails.ForEach(thumbnail => thumbnail.Setup(thumbnail.Unit, thumbnail == chosen));
        shown = Rivals[index];
        statusInformation.Setup(shown.unit);
        statusInformation.SetEquipments(shown.equipments);
        portrait.Setup(chosen.Unit.unit_id, faceType: chosen.Unit.IsDead ? AvatarLargeMask.FaceType.Sad : AvatarLargeMask.FaceType.Normal);
    }

    void OpenProp(EquipmentEquipment? prop)
    {
        if (prop is null)
            return;
        // Clicking an empty equipment slot has been filtered out above, so the panel is built for
        // a real item.
        var parameter = new EquipmentPanel.Parameter(prop, isShowUse: true, equipmentTargetUnitId: 0);
        // Counts the worn pieces of the same set, the clicked one included: two pieces of one set
        // among four give 2. Without set data, nothing is counted or assigned.
        parameter.EquipmentSetParameter?.SetCountValue = shown!.equipments.Count(worn => worn.EquipmentSetId == prop.EquipmentSetId);
        ViewDirector.Push("CommonEquipmentMountDialog", new CommonEquipmentMountDialogProperties { Parameter = parameter });
    }
}

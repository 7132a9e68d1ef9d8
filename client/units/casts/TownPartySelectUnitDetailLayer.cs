/*
 * Shows one performer and opens further views about them. OnLayerAppearOnce wires the buttons and
 * icon messages and then fills the parts from the model in Properties. The handlers push the
 * library, status, skill and equipment views, each with data taken from the same unit.
 */
using Korvane.Common.Equipment;
using Korvane.Town.Member.Top;

namespace Korvane.Town.Member.PartySelect;

public sealed class PartySelectUnitDetailProperties : Properties
{
    /// <summary>
    /// Nullable only by type: the layer reads it without a check, so it must be set before the view
    /// is pushed.
    /// </summary>
    public MemberTopAvatarIconModel? Model { get; set; }
}

/// <summary>A look at one performer from the cast editor. Nothing can be changed here.</summary>
public sealed class TownPartySelectUnitDetailLayer : ViewLayer<PartySelectUnitDetailProperties>
{
    public MemberTopBackground background = null!;
    public MemberTopAvatarView avatarView = null!;
    public MemberTopStatusInformation statusInformation = null!;
    public Text wordsText = null!;
    public CommonPushButton touchCloseButton = null!;
    public CommonPushButton libraryButton = null!;
    public CommonPushButton statusButton = null!;

    /// <summary>
    /// Read from Properties on each use, so the handlers and the first drawing share one source.
    /// </summary>
    UnitPlayerSubUnit Unit => Properties.Model!.SubPlayerUnit;

    protected override void OnLayerAppearOnce()
    {
        touchCloseButton.OnClickUp.AddListener(() => CloseView());
        libraryButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownMemberSubUnitDetail",
                new TownMemberSubUnitDetailProperties { SubUnitAvatarId = Unit.character.avatar_id }));
        statusButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownMemberStatusDetail", new TownMemberStatusDetailProperties { OtherPlayerSubUnit = Unit }));
        this.WhileOnTop<ClickSkillIconMessage>(TownBroker.Current, message => OpenSkills(message.Type));
        // A locked skill icon opens the same dialog as an open one, with its type as the one
        // clicked.
        this.WhileOnTop<ClickLockSkillIconMessage>(TownBroker.Current, message => OpenSkills(message.Type));
        this.WhileOnTop<EquipmentSelectedMessage>(Broker.Default, message => OpenEquipment(message.Model));
        background.Setup(Unit.character.unit_id);
        avatarView.Setup(Unit.Unit);
        statusInformation.Setup(Properties.Model!);
        wordsText.Set(MemberWords.Of(Unit));
    }

    void OpenSkills(SkillIcon.Type clicked) => ViewDirector.Push("TownMemberSkillDialog", MemberSkillProperties.OfOwn(Unit, clicked));

    void OpenEquipment(EquipmentEquipment? piece)
    {
        // The message may carry no piece; there is nothing to show then, and the tap is ignored.
        if (piece is null)
            return;
        ViewDirector.Push(
            "CommonEquipmentMountDialog",
            new CommonEquipmentMountDialogProperties { Parameter = new(piece, isShowUse: true, Unit.character.unit_id) });
    }
}

/*
 * Leads the player through the last steps on the member screen: StepAction shows what the current
 * step needs, and NextStep picks the step that follows. A tap on the weapon slot opens one of two
 * dialogs, depending on whether the slot is filled. After wearing and after polishing, the
 * performer's figures are replaced from a canned response and the screen is drawn again.
 */
using Korvane.Town.Member;
using Korvane.Town.Member.Top;
using static MasterData.TutorialStepType;

namespace Korvane.Tutorial;

/// <summary>The first performer is given a weapon and polishes it. Then the first day ends.</summary>
public sealed class TutorialMemberLayer : TutorialStepLayer
{
    public MemberTopAvatarView avatarView = null!;
    public MemberTopStatusInformation statusInformation = null!;
    public Text teamText = null!;
    public CommonParameterBox parameterBox = null!;
    public string teamTypeLocalization = "";
    public string equipmentFocusId1 = "";
    public string equipmentFocusId2 = "";

    /// <summary>
    /// ShowNewFigures works through the task queue, so the layer is not ready until the new figures
    /// are in and the parameter box has come to rest.
    /// </summary>
    protected override bool IsReady => base.IsReady && parameterBox.IsStandby && !TaskQueue.Current.HasTasks();

    protected override void InitializeOnce() => Broker.Default.Subscribe<EquipmentSelectedMessage>(_ => OpenWeapon()).AddTo(this);

    protected override void OnLayerAppear()
    {
        Refresh();
        base.OnLayerAppear();
    }

    protected override void StepAction()
    {
        switch (Step)
        {
            case EquipmentMember:
                Focus(equipmentFocusId1);
                break;
            case EquipmentEnhance:
                Focus(equipmentFocusId2);
                break;
            case EquipmentEnhanceAdv:
                Say(TutorialMessageType.EquipmentEnhance);
                break;
            case BeforeEndAdv:
                Tell(TutorialAdvType.EndTutorial);
                break;
            case End:
                BootstrapDirector.AfterTutorialReboot();
                break;
            default:
                ReportUnknownStep();
                break;
        }
    }

    /// <summary>
    /// EquipmentEnhance has no successor here and stays as it is. TutorialEquipmentDialogLayer sets
    /// EquipmentEnhanceTips itself once the weapon is polished, and from there the chain goes on to
    /// BeforeEndAdv and End.
    /// </summary>
    protected override void NextStep()
    {
        if (Step == EquipmentMember)
            Tutorial.Report(TutorialLogPassingPointType.EquipmentMember, EventStatus.TutorialEquipment);

        // Taken before Step changes, because it asks about the step being left. ShowNewFigures has
        // to come after the change, as it reads the return point of the new one: leaving
        // EquipmentMember loads the figures for EquipmentEnhanceAdv.
        var hasPropChanged = Step is EquipmentMember or EquipmentEnhanceTips;
        Step = Step switch
        {
            EquipmentMember => EquipmentEnhanceAdv,
            EquipmentEnhanceAdv => EquipmentEnhance,
            EquipmentEnhanceTips => BeforeEndAdv,
            BeforeEndAdv => End,
            var other => other,
        };
        if (hasPropChanged)
            ShowNewFigures();
    }

    void Refresh()
    {
        var model = new MemberTopAvatarIconModel(TutorialUtility.FrontUnit, disableBadge: true);
        avatarView.Setup(model.SubPlayerUnit.Unit);
        statusInformation.Setup(model);
        // The team type completes the localization key. Positions count from 0, so position 0 is
        // shown as 1.
        teamText.Value = LocalizationText.Format($"{teamTypeLocalization}{model.TeamType}", model.TeamPosition + 1);
    }

    // Only a server can work out a performer's figures, so they are taken from the canned player of the step just reached.
    void ShowNewFigures()
    {
        var fileName = Tutorial.ReturnPoint!.PlayerInitializeFileName;
        var path = TutorialRequestTask.PathOf(new PlayerInitializeRequest(), fileName, Locale.Current.LanguageShort);
        new TutorialCommonTask<PlayerInitializeResponse>(path).OnResponse(canned =>
        {
            // First throws if the canned player lacks the front performer, so each canned file
            // loaded here must contain that id.
            canned.sub_units.First(unit => unit.id == TutorialUtility.FrontUnit.PlayerSubUnitId).UpdateWithParameterBox();
            Refresh();
        }).AddToTaskQueue();
    }

    void OpenWeapon()
    {
        // Taps are dropped while a dialog is on top or a view is still changing, so a second tap
        // cannot open a second dialog.
        if (View is not { IsTopView: true } || !ViewDirector.IsIdle)
            return;

        var (unit, slot) = (TutorialUtility.FrontUnit, TutorialUtility.FrontWeapon);
        if (!slot.IsEmpty)
        {
            Open("TutorialEquipmentDialog");
            return;
        }

        // An empty slot is filled first. The index and performer passed here are what the dialog's
        // Wear writes into the chosen piece.
        Open("TutorialMemberEquipmentChangeDialog", new TownMemberEquipmentChangeDialogProperties
        {
            EquipableUnitType = slot.EquipableUnitType,
            EquipmentType = slot.EquipmentType,
            EquippedTargetIndex = slot.Index,
            EquipmentTargetPlayerSubUnitId = unit.PlayerSubUnitId,
            EquipmentTargetUnitId = unit.SubPlayerUnit!.character.unit_id,
        });
    }
}

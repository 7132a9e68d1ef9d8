using Korvane.Common.Equipment;
using Korvane.Town.Member;

namespace Korvane.Tutorial;

/// <summary>The first weapon is polished once. It closes only after that.</summary>
public sealed class TutorialEquipmentDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public EquipmentDialog equipmentDialog = null!;
    public MemberEquipments memberEquipments = null!;
    public Text wearerText = null!;
    public string enhanceButtonFocusId = "";
    public string closeFocusId = "";

    /// <summary>The shine is left to be looked at for so long before the tips come.</summary>
    public float admireSeconds = 1.2f;

    static bool IsPolished => TutorialManager.Current.CurrentStep == TutorialStepType.EquipmentEnhanceTips;

    protected override void OnLayerAppearOnce()
    {
        Broker.Default.Subscribe<IUpdatePlayerEquipmentMessage>(_ => RoutineRunner.Run(Admire(), this)).AddTo(this);
        wearerText.Set(TutorialUtility.FrontUnit.SubPlayerUnit!.Avatar?.Name ?? "");
        Refresh();

        dialog.OnClosed.AddListener(() => CloseView());
        dialog.Open(new(startTabIndex: (int)EquipmentDialogTabType.Strengthen - 1));
    }

    protected override void OnLayerAppear()
    {
        // From now on the back key closes it, like the button that is pointed at.
        dialog.IsDisableBgButton = !IsPolished;
        Broker.Default.Publish(new FocusTutorialGuideMessage(IsPolished ? closeFocusId : enhanceButtonFocusId));
    }

    void Refresh()
    {
        var (unit, slot) = (TutorialUtility.FrontUnit, TutorialUtility.FrontWeapon);
        equipmentDialog.Setup(new(slot.Equipment!, isShowUse: true, unit.SubPlayerUnit!.character.unit_id));
        memberEquipments.Setup(unit.Equipments, disableBadge: true, isHideLevelText: true);
        memberEquipments.SetSelected(slot.Index);
    }

    IEnumerator Admire()
    {
        TutorialManager.Current.SetStep(TutorialStepType.EquipmentEnhanceTips);
        Refresh();
        equipmentDialog.showcase.Celebrate();
        yield return Wait.Seconds(admireSeconds);
        yield return TutorialViews.Show(TutorialTipsType.AboutEquipment);
    }
}

/// <summary>The first polish costs nothing, and asks no server. A second one would pass the player's rank.</summary>
public sealed class TutorialStrengthenTab : StrengthenTab
{
    protected override void Show(EquipmentPanel.Parameter parameter)
    {
        base.Show(parameter);
        if (!Equipment.IsReachedPlayerRankGrowLevel)
            adviceText.SetLocalizationKey("firstday.polish");
    }

    protected override (StrengthenButton.Parameters Single, StrengthenButton.Parameters Multiple) Offers() =>
        Equipment.IsReachedPlayerRankGrowLevel
            ? base.Offers()
            : (new(EquipmentMultiStrengthenModel.SingleStrenghenCount, CanStrengthen: true), StrengthenButton.Parameters.Off);

    protected override void OnClickStrengthen(StrengthenButton.Parameters offer)
    {
        var level = ++Equipment.grow_level;
        (Equipment.status_min, Equipment.status_max) = (Equipment.GetMinStatus(level), Equipment.GetMaxStatus(level));
        SeType.UseLessonStone.Play();
        Equipment.UpdateEntity(this);
    }
}

/*
 * Shows the costume bonus as a percentage on the night's screen, and again in a dialog that the
 * button opens. `SetupBonus` stores the info, and the click handler, registered once, passes on
 * whatever is stored at that moment.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>What costumes add to Attack in the night. It is hidden while the event has no such bonus.</summary>
public sealed class EncoreEventBonus : Component
{
    public Text costumeBonusText = null!;
    public CommonPushButton bonusButton = null!;

    EncoreEventBonusInfo? bonusInfo;

    public void SetupBonus(EncoreEventBonusInfo? bonus)
    {
        bonusInfo = bonus;
        Node.SetActive(bonus is not null);
        // The bonus is a fraction: 0.25 is shown as 25. A null bonus stays null through the
        // multiplication.
        costumeBonusText.Set(100 * bonus?.CostumeAttackBonus);
    }

    protected override void OnCreated() => bonusButton.OnClickUp.AddListener(() => ViewDirector.Current
        .Push("TownGameEventEncoreEventBonusDialog", new EncoreEventBonusProperties { BonusInfo = bonusInfo }));
}

public sealed class TownGameEventEncoreEventBonusDialogLayer : ViewLayer<EncoreEventBonusProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text costumeBonusText = null!;

    protected override void InitializeOnce()
    {
        costumeBonusText.SetOrHide(100 * Properties.BonusInfo?.CostumeAttackBonus);
        this.OpenUntilClosed(dialog);
    }
}

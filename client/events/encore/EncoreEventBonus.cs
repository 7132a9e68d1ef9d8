namespace Korvane.Town.Live.GameEvent;

/// <summary>What costumes add to Attack in the night. It is hidden while the event has no such bonus.</summary>
public sealed class EncoreEventBonus : Component
{
    public Text costumeBonusText = null!;
    public CommonPushButton bonusButton = null!;

    public void SetupBonus(EncoreEventBonusInfo? bonus)
    {
        Node.SetActive(bonus is not null);
        costumeBonusText.Set(100 * (bonus?.CostumeAttackBonus ?? 0));
    }

    protected override void OnCreated() =>
        bonusButton.OnClickUp.AddListener(() => ComponentLocator.Get<ViewDirector>().Push("TownGameEventEncoreEventBonusDialog"));
}

public sealed class TownGameEventEncoreEventBonusDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;

    protected override void InitializeOnce() => this.OpenUntilClosed(dialog);
}

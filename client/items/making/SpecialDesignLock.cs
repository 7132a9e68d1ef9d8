namespace Korvane.Town.Inventory;

/// <summary>Lies over a button that leads to Made to Order, until the player has the rank for it.</summary>
public sealed class SpecialDesignLock : Component
{
    const PlayerRankBonusType Unlock = PlayerRankBonusType.unlock_special_equipment_design;

    public CommonPushButton button = null!;
    public CommonPushButton covered = null!;
    [Below] public CommonLock commonLock = null!;

    public static bool IsLocked => Unlock.IsLocked();

    protected override void OnCreated()
    {
        button.OnClickUp.AddListener(() =>
            this.ShowLocalizationFormatToast("TownInventoryDesignDialogLayer-SpecialDesignNotOpenedWarning", Unlock.GetTargetRank()));
        Broker.Default.Subscribe<PlayerRankUpMessage>(_ => Refresh()).AddTo(this);
        commonLock.Setup(Unlock.GetTargetRank());
        Refresh();
    }

    void Refresh() => Node.SetActive(covered.IsLocked = IsLocked);
}

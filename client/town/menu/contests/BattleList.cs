namespace Korvane.Common.GlobalMenu;

/// <summary>Behind the Contests door: a bill for each contest. Every opening asks the server how they stand.</summary>
public sealed class BattleList : MenuList
{
    [Below] public List<BattleButton> bills = [];
    public CommonPushButton bonusButton = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        Opens(bonusButton, "TownLimitedBonus");
        On<OpenBattleListMessage>(message => SetOpen(message.IsOpen));
        On<OpenPreparationListMessage>(message => SetOpen(IsCurrentOpen && !message.IsOpen));
    }

    protected override void OnOpened() =>
        this.Send(new BattleListRequest(), answer => bills.ForEach(bill => bill.Setup(answer)));

    protected override void OnClickClose()
    {
        Publish(new OpenBattleListMessage(IsOpen: false));
        RestoreMenu();
    }
}

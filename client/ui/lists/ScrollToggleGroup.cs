namespace Pellox.Common;

/// <summary>Keeps one toggle cell of a list on. The items' own state is the screen's to keep.</summary>
public sealed class ScrollToggleGroup : Component
{
    public InfiniteGridScroll gridScroll = null!;

    public void UpdateOtherToggleCell(UpdateSelectToggleCell message)
    {
        foreach (var cell in gridScroll.GetCellList().OfType<ToggleCell>().Where(cell => cell != message.SelectCell))
            cell.IsOn = false;
    }

    protected override void OnCreated() => Broker.Default.Subscribe<UpdateSelectToggleCell>(UpdateOtherToggleCell).AddTo(this);
}

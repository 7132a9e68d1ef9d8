namespace Korvane.Common.Equipment;

/// <summary>A piece's showcase and the tabs beside it.</summary>
public sealed class EquipmentDialog : Component
{
    public EquipmentShowcase showcase = null!;
    [Below] public List<EquipmentTabBase> tabs = [];

    public T GetTab<T>() where T : EquipmentTabBase => tabs.OfType<T>().First();

    public void Setup(EquipmentPanel.Parameter parameter)
    {
        showcase.Setup(parameter.Model);
        tabs.ForEach(tab => tab.Setup(parameter));
    }
}

public abstract class EquipmentTabBase : Component
{
    /// <summary>The piece's figures, for a tab that can do nothing for it.</summary>
    public EquipmentPanel? figures;

    protected EquipmentEquipment Equipment { get; private set; } = null!;

    /// <summary>The unit for which the piece is judged; 0 for none.</summary>
    protected int TargetUnitId { get; private set; }

    public void Setup(EquipmentPanel.Parameter parameter)
    {
        (Equipment, TargetUnitId) = (parameter.Model, parameter.EquipmentTargetUnitId);
        figures?.Setup(parameter);
        Show(parameter);
    }

    protected abstract void Show(EquipmentPanel.Parameter parameter);

    /// <summary>Calls back whenever the player's money, items or rank may have changed while the tab has a piece.</summary>
    protected void FollowPurse(Action refresh) => Purse.Changes
        .Merge(Broker.Default.Receive<PlayerRankUpMessage>().AsUnitObservable())
        .Where(_ => Equipment is not null)
        .Subscribe(_ => refresh())
        .AddTo(this);
}

/// <summary>It is in the state "plain" for a piece with neither set nor sheen.</summary>
public sealed class InformationTab : EquipmentTabBase
{
    public EquipmentPanel panel = null!;

    protected override void Show(EquipmentPanel.Parameter parameter)
    {
        panel.Setup(parameter);
        Node.SetState("plain", Equipment is { IsSetEquipment: false, IsAura: false, HasPersonalStatus: false });
    }
}

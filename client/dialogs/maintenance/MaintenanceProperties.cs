namespace Pellox.Common;

public sealed class MaintenanceProperties : Properties
{
    /// <summary>Below 1, the notice for all worlds is shown.</summary>
    public int WorldId { get => Get<int>("WorldIdKey"); set => Set("WorldIdKey", value); }

    /// <summary>Runs when the dialog has closed, in place of the pop.</summary>
    public Action? FinishCallback { get => Get<Action>("FinishCallback"); set => Set("FinishCallback", value); }
}
